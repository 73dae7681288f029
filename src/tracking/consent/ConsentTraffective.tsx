import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import { getConsentDomain, getConsentScript } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { ConsentPage } from '@/platform/consentPage';
import type { ConsentPageEvent } from '@/platform/consentPage/types';
import { useAppDispatch } from '@/store/hooks';
import { setStartupRequestVersion } from '@/store/slices/messages';
import { setConsentPostponed } from '@/store/slices/session';
import { useReachable } from '@/ui/device/useReachable';
import { TGButton } from '@/ui/kit/TGButton';
import { testID } from '@/ui/kit/testIds';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useListingItemBgndColor, useListingLabelColor } from '@/ui/look/listingColors';

const log = applog.extend('ConsentTraffective');

/** Milliseconds after which a page that has shown nothing is given up. */
const PATIENCE = 15_000;

type Props = {
  domain?: string;
  winDims: { width: number; height: number };
  /** Called when the reader has answered. */
  screenClose: () => void;
  /** Called when the page can't be had and the reader goes on without an answer. */
  onPostpone: () => void;
  /** Asks again where there are answers. */
  showForce: boolean;
};

/** The page of the publisher's consent platform, which asks the reader and keeps the answers. */
export function ConsentTraffective({ domain, winDims, screenClose, onPostpone, showForce }: Props) {
  const dispatch = useAppDispatch();
  const version = useMessagesConfig()?.version;
  const isOffline = useReachable() === false;
  const [state, setState] = useState<'loading' | 'shown' | 'answered' | 'failed'>('loading');
  const isWaiting = state === 'loading' && !isOffline;

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setState('failed'), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const receive = (event: ConsentPageEvent) => {
    log.info('consent page: ', event);
    if (event === 'cmpuishown') setState('shown');
    // Without being forced, the page shows nothing to readers whose answers it has.
    else if (event === 'useractioncomplete' || !showForce) {
      setState('answered');
      if (version !== undefined) dispatch(setStartupRequestVersion(version));
      screenClose();
    }
  };
  const postpone = () => {
    dispatch(setConsentPostponed(true));
    onPostpone();
  };

  const content = () => {
    if (state === 'answered') return null;
    // A page that is on show stays when the network goes.
    if (state === 'failed' || (state === 'loading' && isOffline)) return <Fault onPostpone={postpone} />;
    return (
      <ConsentPage
        script={getConsentScript()}
        domain={domain || getConsentDomain()}
        isForced={showForce}
        onEvent={receive}
        onFailure={() => setState('failed')}
      />
    );
  };
  return (
    <View style={[styles.frame, winDims]} {...testID('consent_page')}>
      {content()}
      {isWaiting ? (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <ViewWait />
        </View>
      ) : null}
    </View>
  );
}

function Fault({ onPostpone }: { onPostpone: () => void }) {
  const color = useListingLabelColor();
  const backgroundColor = useListingItemBgndColor();
  return (
    <View style={[styles.fault, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{locale('shell.consentFault')}</Text>
      <TGButton
        text={locale('shell.consentLater')}
        width={260}
        height={48}
        testId="consent_later"
        onPress={onPostpone}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: 'hidden' },
  fault: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 24 },
  text: { fontSize: 17, lineHeight: 25, textAlign: 'center', maxWidth: 420 },
});
