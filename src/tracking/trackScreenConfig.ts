/*
 * Builds a trackObj from the publisher's labels and value templates and queues it as a tracking
 * event. The messageInfo supplies the values for the placeholders and goes along unchanged.
 */
import type { JsonRecord } from '@/foundation/records/document';
import { addTrackingEvent } from '@/store/slices/tracking';
import type { AppThunk } from '@/store/types';

/** A configured label and how its value is put together. */
export type TrackValue = { label?: string; value?: string; default?: string };

const placeholders = {
  '%OBJECT%': 'object',
  '%EDITION%': 'edition',
  '%PUBLDATE%': 'publdate',
  '%PAGEID%': 'pageid',
  '%ARTID%': 'artid',
  '%ADID%': 'adid',
  '%SECTION%': 'section',
  '%TYPE%': 'type',
  '%PAGENUMBER%': 'pageno',
  '%INLAYPOS%': 'inlaypos',
};

/**
 * Empty values and 0 count as missing and give way to the fallback, then to "-". The replacement
 * is a function so that a "$" in a title or name isn't read as a replacement pattern.
 */
const fill = (template: string, fallback: string | undefined, info: JsonRecord): string =>
  Object.entries(placeholders).reduce(
    (text, [placeholder, field]) => text.replaceAll(placeholder, () => String(info[field] || fallback || '-')),
    template,
  );

/** Queues an event in the form that the publisher's configuration gives it. */
export const trackScreenConfig =
  (trackValues: readonly TrackValue[], screenType: string, messageInfo: JsonRecord): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const values = trackValues.flatMap(({ label, value, default: fallback }) =>
      label && value ? [[label, fill(value, fallback, messageInfo)]] : [],
    );
    dispatch(addTrackingEvent({ trackObj: Object.fromEntries(values), screenType, messageInfo }));
  };
