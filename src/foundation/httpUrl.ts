// Every part of a text can match in one way only, so that long texts are checked in linear time.
const ADDRESS = /^(?:(?:https?|ftp):)?\/\/([^/?#\s]*)([/?#]\S*)?$/i;
const LABEL = /^[a-z0-9\u00a1-\uffff](?:[a-z0-9\u00a1-\uffff-]*[a-z0-9\u00a1-\uffff])?$/i;
const LAST_LABEL = /^[a-z\u00a1-\uffff]{2,}$/i;

function isPublicIpAddress(numbers: number[]): boolean {
  const [a = 0, b = 0, c = 0, d = 0] = numbers;
  const isPrivate =
    a === 10 || a === 127 || (a === 169 && b === 254) || (a === 192 && b === 168) || (a === 172 && b >= 16 && b <= 31);
  return a >= 1 && a <= 223 && b <= 255 && c <= 255 && d >= 1 && d <= 254 && !isPrivate;
}

function isHost(host: string): boolean {
  const labels = host.split('.');
  if (labels.length === 4 && labels.every((label) => /^\d{1,3}$/.test(label))) {
    return isPublicIpAddress(labels.map(Number));
  }
  return labels.length >= 2 && labels.every((label) => LABEL.test(label)) && LAST_LABEL.test(labels.at(-1) ?? '');
}

/** Whether a text is an absolute address of a public server. */
export function validateHttpUrl(url?: string): boolean {
  const authority = ADDRESS.exec(url ?? '')?.[1];
  if (!authority) return false;
  const at = authority.lastIndexOf('@');
  if (at === 0) return false;
  const [host = '', port, ...more] = authority.slice(at + 1).split(':');
  return more.length === 0 && (port === undefined || /^\d{2,5}$/.test(port)) && isHost(host);
}

/** What stands before a further query parameter. */
export const urlParameterSeparator = (url: string) => (url.includes('?') ? '&' : '?');

export const promptPhoneNumber = (number: string) => `tel:${number}`;
