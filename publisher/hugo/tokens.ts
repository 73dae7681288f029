/*
 * Checks the encrypted bearer token of a request: it must name this paper and carry the configured
 * account. One RSA key pair serves both sides, as the public half is handed out for encrypting and
 * the private half decrypts what comes back. A failure while reading a token becomes a text
 * instead of an exception, so a caller only has to test whether it got one.
 */
import { constants, createDecipheriv, generateKeyPair, type KeyObject, privateDecrypt } from 'node:crypto';
import { promisify } from 'node:util';
import { identity } from '../config/identity';

export type HugoAccount = { user?: string; password?: string };

/**
 * Everything is optional because the decrypted JSON is only cast to this type, not checked against
 * it.
 */
type Payload = {
  deviceInfo?: { appInfo?: { newspaperName?: string } };
  auth?: { type?: string; user?: string; password?: string };
};

const makeKeys = promisify(generateKeyPair);

/** A compact JWE consists of header, encrypted key, initial vector, content and tag. */
function decrypt(token: string, privateKey: KeyObject): Payload {
  const parts = token.split('.');
  if (parts.length !== 5) throw new Error('not a compact JWE');
  const [header = '', key, iv, content, tag] = parts;
  const bytes = (part = '') => Buffer.from(part, 'base64url');
  const { alg, enc } = JSON.parse(bytes(header).toString('utf8'));
  // The steps below handle just this pair, so the header is compared before a key is used.
  if (alg !== 'RSA-OAEP-256' || enc !== 'A128GCM') throw new Error(`unexpected encryption ${alg}, ${enc}`);
  const padding = constants.RSA_PKCS1_OAEP_PADDING;
  const contentKey = privateDecrypt({ key: privateKey, padding, oaepHash: 'sha256' }, bytes(key));
  // With the length fixed at 16 bytes, a shorter tag is refused when it is set.
  const cipher = createDecipheriv('aes-128-gcm', contentKey, bytes(iv), { authTagLength: 16 });
  // The tag also covers the header, in its encoded form as it stood in the token. Encoding the
  // parsed JSON anew could give other bytes and make the check fail.
  cipher.setAAD(Buffer.from(header, 'ascii'));
  cipher.setAuthTag(bytes(tag));
  // The call to final throws if the tag doesn't match, so nothing is parsed before the whole
  // content has passed.
  return JSON.parse(Buffer.concat([cipher.update(bytes(content)), cipher.final()]).toString('utf8'));
}

/** Opens the tokens that apps encrypt for this server. The keys live as long as the server. */
export class HugoTokens {
  private keys: Promise<{ publicKey: KeyObject; privateKey: KeyObject }> | undefined;

  constructor(private readonly account: HugoAccount) {}

  private keyPair() {
    // The promise is kept rather than its result, so calls that arrive while the keys are being
    // made share one pair. A second pair couldn't open tokens encrypted for the first.
    this.keys ??= makeKeys('rsa', { modulusLength: 2048 });
    return this.keys;
  }

  async publicKey(): Promise<string> {
    const { publicKey } = await this.keyPair();
    return publicKey.export({ type: 'spki', format: 'pem' }).toString();
  }

  /** What is wrong with the header, or nothing. */
  async problem(authorization = ''): Promise<string | undefined> {
    const token = /^Bearer (\S+)$/.exec(authorization)?.[1];
    if (!token) return 'The bearer token is missing.';
    try {
      const { deviceInfo, auth } = decrypt(token, (await this.keyPair()).privateKey);
      if (deviceInfo?.appInfo?.newspaperName !== identity.paper) return 'The token names another newspaper.';
      const { user, password } = this.account;
      const isKnown = auth?.type === 'USER_PASSWORD' && auth.user === user && auth.password === password;
      return isKnown ? undefined : "The token's account is unknown.";
    } catch (error) {
      return `The token can't be read: ${error instanceof Error ? error.message : error}`;
    }
  }
}
