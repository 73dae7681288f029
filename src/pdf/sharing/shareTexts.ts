import type { Issue } from '@/foundation/issueOf';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';

type ShareSettings = { typeSettings?: { type?: string; subject?: string; headerText?: string; footerText?: string }[] };

/** What the receiver of a page reads. */
export function getShareTexts({ section = '' }: PageEntry, settings: ShareSettings | undefined) {
  const texts = settings?.typeSettings?.find(({ type }) => type === 'default');
  const subject = texts ? (texts.subject ?? '').replaceAll('%SUBJECT%', () => section) : section;
  const message = texts ? (texts.headerText ?? '') + (texts.footerText ?? '') : subject;
  return { subject, message: `${message}\n\n` };
}

/** What a page is called where it arrives. Some servers know their editions by numbers only. */
export const nameSharedPage = (
  { name, publicationDay }: Issue,
  { page }: PageEntry,
  definition: Pick<EditionDefinition, 'title'> | undefined,
): string => [definition?.title || name, publicationDay, page].filter(Boolean).join(' ');

const mediaTypes: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
};

/** The media type of a page's file. */
export const getPageMediaType = ({ typeUrl }: PageEntry): string => mediaTypes[typeUrl ?? ''] ?? 'application/pdf';
