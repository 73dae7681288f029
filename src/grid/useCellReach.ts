import { useEffect, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { extendLimit } from './extendLimit';

type Heights = { view: number; content: number };

/**
 * Down to where a page's cells are created. It grows over several frames, so that a long page never holds up the scroll
 * that brings it in.
 */
export function useCellReach({ view, content }: Heights, offset: number | undefined) {
  const areAllWanted = useAppSelector((state) => state.session.supplementDeepLink !== undefined);
  const [limit, setLimit] = useState<number>();
  const [drawn, setDrawn] = useState(0);
  const wanted = areAllWanted ? content : Math.min(view + (limit ?? 0), content);
  const reach = Math.min(Math.max(drawn, view), wanted);

  useEffect(() => {
    if (reach >= wanted) return;
    const frame = requestAnimationFrame(() => setDrawn(reach + view / 4));
    return () => cancelAnimationFrame(frame);
  }, [reach, wanted, view]);

  const scrollTo = (position: number) => setLimit((known) => extendLimit(known, position, offset));
  return { reach, scrollTo };
}
