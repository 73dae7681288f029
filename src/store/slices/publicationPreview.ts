/*
 * A queue of preview covers that wait to be fetched. Requests are appended at the end and leave
 * once their file has been dealt with. Adding and deleting compare different fields: adding is
 * strict, so that variants of a request are kept, while deleting clears all variants for one file.
 */
import type { PreviewRequest } from '@/foundation/records/queues';

export type PublicationPreviewState = {
  /** Covers to fetch, in the order of arrival. */
  requests: PreviewRequest[];
};

const defaults: PublicationPreviewState = { requests: [] };

export const addPublicationPreviewRequest = (value: PreviewRequest) =>
  ({ type: 'ADD_PUBLICATION_PREVIEW_REQUEST', value }) as const;
export const deletePublicationPreviewRequest = (value: PreviewRequest) =>
  ({ type: 'DELETE_PUBLICATION_PREVIEW_REQUEST', value }) as const;

export type PublicationPreviewAction = ReturnType<
  typeof addPublicationPreviewRequest | typeof deletePublicationPreviewRequest
>;

export function publicationPreview(state = defaults, action: PublicationPreviewAction): PublicationPreviewState {
  switch (action.type) {
    case 'ADD_PUBLICATION_PREVIEW_REQUEST': {
      const { publDate, editionUuid, previewUuid, force } = action.value;
      // All four fields must agree for a request to count as queued. The same cover asked for with
      // and without `force` therefore stands in the list twice, and one delete removes both if
      // their `edition` is the same.
      const queued = state.requests.some(
        (request) =>
          request.publDate === publDate &&
          request.editionUuid === editionUuid &&
          request.previewUuid === previewUuid &&
          request.force === force,
      );
      return queued ? state : { ...state, requests: [...state.requests, action.value] };
    }
    case 'DELETE_PUBLICATION_PREVIEW_REQUEST': {
      const { publDate, edition, previewUuid } = action.value;
      // One fetch answers every request for the same file, whoever asked and however.
      const requests = state.requests.filter(
        (request) =>
          request.publDate !== publDate || request.edition !== edition || request.previewUuid !== previewUuid,
      );
      // `filter` makes a new array even when it drops nothing, so the lengths tell whether
      // anything was removed.
      return requests.length === state.requests.length ? state : { ...state, requests };
    }
    default:
      return state;
  }
}
