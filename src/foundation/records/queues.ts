import type { IssuedEdition } from './edition';

/** An edition's cover that is to be fetched. */
export type PreviewRequest = {
  previewUrl: string;
  /** "YYYY-MM-DD". */
  publDate: string;
  edition: string;
  editionUuid: string;
  previewUuid: string;
  /** Delete the stored cover first. */
  force?: true;
};

export type LoadEditionRequest = IssuedEdition;
