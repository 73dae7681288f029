import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';

/** The day of an article's time of publication. Without one, it counts as one of today. */
export const teaserDay = (publication: string | undefined): string =>
  /^\d{4}-\d\d-\d\d/.exec(publication ?? '')?.[0] ?? dayjs().format(PUBDAY_FORMAT);
