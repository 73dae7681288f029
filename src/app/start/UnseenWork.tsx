import { useState } from 'react';
import { EditionLoader } from '@/download/EditionLoader';
import { ReloadPubday } from '@/download/ReloadPubday';
import { useAppStore } from '@/store/hooks';
import { useIsFirstScreenDrawn } from '@/ui/device/useIsFirstScreenDrawn';
import { features } from '../features';

const { TrackingTool } = features;

/** What works unseen. The screen of a first start waits for its list of issues; later ones show what they have first. */
export function UnseenWork() {
  const store = useAppStore();
  const [isFirstStart] = useState(() => store.getState().config.data === undefined);
  const isDrawn = useIsFirstScreenDrawn();
  if (!isFirstStart && !isDrawn) return null;
  return (
    <>
      <EditionLoader />
      <ReloadPubday />
      <TrackingTool />
    </>
  );
}
