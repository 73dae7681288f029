import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store/hooks';
import type { Issue } from './fillIssueText';

/** What configured texts may say of the issue on show. */
export const useIssue = (): Issue =>
  useAppSelector(
    ({ settingsReducer, session, favEditionListReducer }) => ({
      edition: settingsReducer.mainEdition?.title,
      pubday: session.publicationDay,
      editionCount: favEditionListReducer.favoriteEditionList?.length ?? 0,
    }),
    shallowEqual,
  );

/** A text may have another wording for readers of several editions. */
export const chooseText = ({ text, multitext }: { text?: string; multitext?: string }, { editionCount }: Issue) =>
  (editionCount > 1 && multitext) || text || '';
