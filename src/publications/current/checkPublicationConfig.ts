import type { PublicationCellConfig } from '@/config/formats/cells/publicationCell';

/** The first thing that a publication cell can't do without; none when all is there. */
export function checkPublicationConfig(block: PublicationCellConfig | undefined): string | undefined {
  const { edition, publication } = block ?? {};
  const missing =
    (edition && !edition.textAlign && 'edition.textAlign') ||
    (publication && !publication.format && 'publication.format') ||
    (publication && !publication.textAlign && 'publication.textAlign');
  return missing ? `Missing 'publicationConfig.${missing}' information.` : undefined;
}
