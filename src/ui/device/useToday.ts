import { useEffect, useState } from 'react';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { useAppState } from './AppStateProvider';

const readDay = () => dayjs().format(PUBDAY_FORMAT);

/** The day on which the reader last came to the app, "YYYY-MM-DD". What was loaded on another one is out of date. */
export function useToday(): string {
  const isActive = useAppState() === 'active';
  const [today, setToday] = useState(readDay);
  useEffect(() => {
    if (isActive) setToday(readDay());
  }, [isActive]);
  return today;
}
