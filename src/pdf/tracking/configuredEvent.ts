import { selectConfig } from '@/config/accessors/configValue';
import { dayjs } from '@/foundation/dayjs';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import type { AppThunk } from '@/store/types';
import { trackScreenConfig } from '@/tracking/trackScreenConfig';

type Kind = 'page' | 'inlay' | 'ad' | 'inlaySelected';
type Issue = Pick<IssuedEdition, 'name' | 'publicationDay'>;
type PageValues = { pageid?: string | number; section?: string; pageno?: string | number; inlaypos?: number };

export const pageValues = ({ id, section, page, inlayPos }: PageEntry): PageValues => ({
  pageid: id || '-',
  section: section || '-',
  pageno: page || '-',
  inlaypos: inlayPos,
});

/** A day as the moment at which it begins in Greenwich, written in the device's time. */
const localTime = (pubday: string) => dayjs(new Date(pubday)).format();

/**
 * Queues an event in the publisher's own form. False when none is configured; a kind of view that the publisher doesn't
 * name isn't reported.
 */
export const trackConfigured =
  (screenType: string, kind: Kind, edition: Issue, values: PageValues): AppThunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    const { trackValues, trackTypes } = selectConfig(state, 'analytics') ?? {};
    if (!trackValues || !trackTypes) return false;
    const type = trackTypes.find(({ name }) => name === kind)?.value;
    const definition = state.paperConfig.editions.find(({ name }) => name === edition.name);
    const info = {
      object: selectConfig(state, 'object'),
      edition: definition?.shortname || edition.name,
      publdate: localTime(edition.publicationDay),
      type,
      ...values,
    };
    if (type) void dispatch(trackScreenConfig(trackValues, screenType, info));
    return true;
  };
