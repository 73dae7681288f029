export type TextPart = { text: string; url?: string };

const link = /\bhttps?:\/\/[^\s<>"]+|\bwww\.[^\s<>"]+|[\w.+-]+@[\w-]+(?:\.[\w-]+)+/gi;

/** A sentence's punctuation is not part of the link before it; a bracket is when it was opened inside. */
function withoutPunctuation(found: string): string {
  const text = found.replace(/[.,;:!?'»“”]+$/, '');
  return text.endsWith(')') && !text.includes('(') ? withoutPunctuation(text.slice(0, -1)) : text;
}

function toUrl(text: string): string {
  if (/^https?:/i.test(text)) return text;
  return /^www\./i.test(text) ? `https://${text}` : `mailto:${text}`;
}

/** Splits a text at the web and mail addresses in it. */
export function splitLinks(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const match of text.matchAll(link)) {
    const found = withoutPunctuation(match[0]);
    if (match.index > end) parts.push({ text: text.slice(end, match.index) });
    parts.push({ text: found, url: toUrl(found) });
    end = match.index + found.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}
