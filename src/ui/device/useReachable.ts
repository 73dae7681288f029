import { useState } from 'react';
import { useNetInfo } from './NetInfoProvider';

/** Whether the internet can be reached; the last answer stays while the status is being asked for anew. */
export function useReachable(): boolean | undefined {
  const current = useNetInfo()?.isInternetReachable ?? undefined;
  const [known, setKnown] = useState(current);
  if (current !== undefined && current !== known) setKnown(current);
  return current ?? known;
}
