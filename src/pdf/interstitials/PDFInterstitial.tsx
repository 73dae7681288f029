import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { applog } from '@/foundation/log/applog';
import type { InterstitialEntry } from '@/foundation/records/interstitial';
import { documents } from '@/platform/documents';
import { measureImage } from '@/platform/imageSize';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { chooseInterstitial, chooseMotif, type ShownPages } from './chooseInterstitial';
import { InterstitialAd } from './InterstitialAd';

const log = applog.extend('PDFInterstitial');

type Props = {
  interstitials: InterstitialEntry[];
  /** Number of the page on show; no number matches no ad. */
  leftPage: number;
  rightPage?: number;
  containerSize: { width: number; height: number };
  /** The edition's name. */
  edition: string;
  pubday: string;
  /** Called by a swipe over the ad: 1 for the next pages, -1 for those before. */
  onTurn: (step: 1 | -1) => void;
};

/** `turn` tells one showing of an ad from the next. */
type Shown = { entry: InterstitialEntry; source: string; shape: number; turn: number };

/** Lays the ad that belongs to a page over the pages when the reader gets there or leaves it. */
export function PDFInterstitial(props: Props) {
  const { interstitials, leftPage, rightPage, containerSize, edition, pubday, onTurn } = props;
  const isPhone = useDeviceType() === 'phone';
  const { width, height } = containerSize;
  const isLandscape = width > height;
  const leftBehind = useRef<ShownPages>(undefined);
  const [shown, setShown] = useState<Shown>();

  /** Answers how to forget about an ad whose picture isn't there yet. */
  const choose = useEffectEvent(() => {
    const entry = chooseInterstitial(interstitials, leftPage, rightPage, leftBehind.current);
    leftBehind.current = [leftPage || 0, rightPage || 0];
    const motif = entry && chooseMotif(entry, isPhone, isLandscape);
    if (!motif) {
      setShown(undefined);
      return;
    }
    const source = motif.fileUri ? documents.toUrl(motif.fileUri) : motif.url;
    if (!source) {
      log.error(`the motif ${motif.type} of "${entry.title}" has no address`);
      return;
    }
    let isWanted = true;
    measureImage(source).then(
      (size) => {
        if (!isWanted) return;
        setShown((last) => ({ entry, source, shape: size.width / size.height, turn: (last?.turn ?? 0) + 1 }));
      },
      (error: unknown) => log.error(`${source} can't be measured: `, error),
    );
    return () => {
      isWanted = false;
    };
  });

  // A page that is shown in another width brings its ad again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the changes that bring ads
  useEffect(() => choose(), [leftPage, rightPage, width, isPhone, isLandscape]);

  if (!shown) return null;
  const { turn, ...ad } = shown;
  return (
    <InterstitialAd
      key={turn}
      {...ad}
      containerSize={containerSize}
      edition={edition}
      pubday={pubday}
      onClose={() => setShown(undefined)}
      onTurn={onTurn}
    />
  );
}
