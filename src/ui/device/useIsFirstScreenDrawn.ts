import { useEffect, useState } from 'react';
import { firstScreenIsDrawn, isFirstScreenDrawn } from '@/foundation/firstScreen';

/** False while what the first screen shows has the device for itself. */
export function useIsFirstScreenDrawn(): boolean {
  const [isDrawn, setIsDrawn] = useState(isFirstScreenDrawn);
  useEffect(() => {
    if (!isDrawn) void firstScreenIsDrawn().then(() => setIsDrawn(true));
  }, [isDrawn]);
  return isDrawn;
}
