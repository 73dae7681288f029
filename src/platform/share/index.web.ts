/*
 * Shares through the browser's own dialog where it takes the content. Otherwise a text goes to the
 * clipboard and a file to the downloads, and the result tells which it was.
 */
import { documents } from '../documents';
import type { Share, ShareFile } from './types';

/** False when this browser can't hand the content over. */
async function handOver(content: ShareData): Promise<'shared' | 'dismissed' | false> {
  if (!navigator.canShare?.(content)) return false;
  try {
    await navigator.share(content);
    return 'shared';
  } catch (error) {
    // An AbortError means that the dialog was closed without sharing, which is an answer and calls
    // for no fallback. Other failures give false, so the caller takes its other way.
    return error instanceof DOMException && error.name === 'AbortError' ? 'dismissed' : false;
  }
}

export const share: Share = async (content) => {
  const result = await handOver(content);
  if (result) return result;
  // A missing part leaves no blank line.
  await navigator.clipboard.writeText([content.text, content.url].filter(Boolean).join('\n'));
  return 'copied';
};

export const shareFile: ShareFile = async ({ address, type, name, title, text }) => {
  const file = new File([await documents.readBytes(address)], name, { type });
  const result = await handOver({ files: [file], title, text });
  if (result) return result;
  const url = URL.createObjectURL(file);
  const link = Object.assign(document.createElement('a'), { href: url, download: name });
  link.click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
  return 'saved';
};
