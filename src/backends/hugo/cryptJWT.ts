import { randomBytes } from '@/platform/randomBytes';

const toBinary = (bytes: Uint8Array) => String.fromCharCode(...bytes);

/** Encrypts a text for the owner of an RSA key, as compact JWE with RSA-OAEP-256 and A128GCM. */
export async function cryptJWT(publicKeyPem: string, text: string): Promise<string> {
  // The library is big and only Hugo's readers need it.
  const { default: forge } = await import('node-forge');
  const toBase64Url = (binary: string) =>
    forge.util.encode64(binary).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
  const sha256 = () => forge.md.sha256.create();

  const header = toBase64Url(JSON.stringify({ alg: 'RSA-OAEP-256', enc: 'A128GCM' }));
  const contentKey = toBinary(randomBytes(16));
  const iv = toBinary(randomBytes(12));
  // The library's own randomness is weak outside browsers, so it gets the padding's seed too.
  const padding = { md: sha256(), mgf1: { md: sha256() }, seed: toBinary(randomBytes(32)) };
  const wrappedKey = forge.pki.publicKeyFromPem(publicKeyPem).encrypt(contentKey, 'RSA-OAEP', padding);

  const cipher = forge.cipher.createCipher('AES-GCM', contentKey);
  cipher.start({ iv, additionalData: header, tagLength: 128 });
  cipher.update(forge.util.createBuffer(forge.util.encodeUtf8(text)));
  if (!cipher.finish()) throw new Error('the text could not be encrypted');
  const parts = [wrappedKey, iv, cipher.output.getBytes(), cipher.mode.tag.getBytes()];
  return [header, ...parts.map(toBase64Url)].join('.');
}
