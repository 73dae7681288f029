import type { PageEntry } from '@/foundation/records/page';

type ShareSettings = { typeSettings?: { type?: string; subject?: string; headerText?: string; footerText?: string }[] };

/** What the receiver of a page reads. */
export function getShareTexts({ section = '' }: PageEntry, settings: ShareSettings | undefined) {
  const texts = settings?.typeSettings?.find(({ type }) => type === 'default');
  const subject = texts ? (texts.subject ?? '').replaceAll('%SUBJECT%', () => section) : section;
  const message = texts ? (texts.headerText ?? '') + (texts.footerText ?? '') : subject;
  return { subject, message: `${message}\n\n` };
}

const mediaTypes: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
};

/** The media type of a page's file. */
export const getPageMediaType = ({ typeUrl }: PageEntry): string => mediaTypes[typeUrl ?? ''] ?? 'application/pdf';
