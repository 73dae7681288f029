import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { useMoment } from './useMoment';

/** Today as "YYYY-MM-DD". What was loaded on another day is out of date. */
export const useToday = (): string => dayjs(useMoment()).format(PUBDAY_FORMAT);
