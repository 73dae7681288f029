import { digests } from '@/platform/digests';
import { applog } from './log/applog';

const logger = applog.extend('Utils');

/** Empty when the device can't do it. */
export async function stringToSha256(text: string): Promise<string> {
  try {
    return await digests.sha256(text);
  } catch (error) {
    logger.warn(`could not call stringToSha256(): ${error}`);
    return '';
  }
}

function checkSingleBytes(text: string): void {
  for (const character of text) {
    if (character.charCodeAt(0) > 255) {
      throw new Error(`Character ${character} can't be represented by a US-ASCII byte.`);
    }
  }
}

/** The code challenge of a sign-on (RFC 7636, method S256); empty when the device can't do it. */
export async function stringToAsciiToSha256Base64Encoded(verifier: string): Promise<string> {
  checkSingleBytes(verifier);
  try {
    const hash = await digests.sha256Base64(verifier);
    return hash.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
  } catch (error) {
    logger.warn(`could not execute stringToAsciiToSha256: ${error}`);
    return '';
  }
}
