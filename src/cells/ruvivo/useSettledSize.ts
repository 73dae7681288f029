import { useEffect, useRef, useState } from 'react';
import type { useMeasuredSize } from '@/ui/kit/useMeasuredSize';

type Size = NonNullable<ReturnType<typeof useMeasuredSize>['size']>;

const WINDOW = 800;

/** The size that a view has some time after its first change; undefined meanwhile, so that a page loads only once. */
export function useSettledSize(size: Size | undefined): Size | undefined {
  const [settled, setSettled] = useState<Size>();
  const latest = useRef(size);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    latest.current = size;
    if (!size || timer.current !== undefined) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setSettled(latest.current);
    }, WINDOW);
  }, [size]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return settled === size ? settled : undefined;
}
