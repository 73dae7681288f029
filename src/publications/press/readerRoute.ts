import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import type { PDFViewParams } from '@/navigation/routes';

/** The PDF reader on an edition; also what the login leads on to. */
export const readerRoute = (
  edition: IssuedEdition,
  definition: EditionDefinition | undefined,
  pubday: string,
  jumpToPage?: PDFViewParams['jumpToPage'],
) => ({
  name: 'PDFViewScreen' as const,
  params: {
    pubday,
    paper: definition?.paper,
    editionId: edition.uuid,
    configEdition: definition,
    jumpToPage,
  } satisfies PDFViewParams,
  doWait: true,
});
