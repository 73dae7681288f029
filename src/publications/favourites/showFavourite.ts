import { getConfigEdition } from '@/config/accessors/configEdition';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setIsLatestPubday } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';

const log = applog.extend('GridFavPublicationList');

/** Puts the issue that the reader has swiped to on show for the other screens as well: its edition, on its day. */
export const showFavourite =
  ({ name, publicationDay }: IssuedEdition): AppThunk =>
  (dispatch, getState) => {
    const { paperConfig, paperData, settingsReducer } = getState();
    const edition = getConfigEdition(paperConfig.editions, name);
    if (!edition) return;
    log.info(`on show by swipe: ${name}, ${publicationDay}`);
    batch(() => {
      if (edition.name !== settingsReducer.mainEdition?.name) dispatch(setMainName(edition));
      dispatch(setPublicationDay(publicationDay));
      // A chosen day stays chosen, also if it is this edition's newest. Without one, the newest stays on show.
      dispatch(setIsLatestPubday(paperData.latestPubday));
    });
  };
