/*
 * Reads a stored image as Base64 and, unless only the raw text is wanted, puts a data address
 * prefix before it. A failed read is logged and gives undefined.
 */
import { documents } from '@/platform/documents';
import { applog } from './log/applog';

const logger = applog.extend('Utils');

/** A stored image as a data address, or as bare Base64 text. */
export async function buildImageBase64Data(
  name: string,
  fileUri: string,
  type?: string,
  rawOnly = false,
): Promise<string | undefined> {
  try {
    const data = await documents.readBase64(fileUri);
    if (rawOnly) return data;
    // An empty `type` counts as absent; "Logo.SVG" then gives svg+xml.
    const subtype = type || (name.toLowerCase().endsWith('.svg') ? 'svg+xml' : 'png');
    return `data:image/${subtype};base64,${data}`;
  } catch (error) {
    logger.error(`cannot read image ${fileUri}: ${error}`);
    return undefined;
  }
}
