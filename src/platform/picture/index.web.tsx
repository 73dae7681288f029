/*
 * Shows a picture with an `img` that fills a clipping frame, and hides it while it's broken or
 * still to be faded in. The load and error handlers note the address they concern, and visibility
 * is worked out from these on each render. After a failure, the return of the network makes a new
 * element that asks again.
 */
import { type CSSProperties, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tintFilter } from './tintFilter.dom';
import type { PictureProps, PictureView, PreloadPicture } from './types';

export type { PictureFit } from './types';

const place: CSSProperties = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };

function filterOf({ tintColor, blurRadius }: PictureProps): string | undefined {
  // A tint wins over a blur; the two are never combined.
  if (tintColor) return tintFilter(tintColor);
  return blurRadius ? `blur(${blurRadius}px)` : undefined;
}

export const preloadPicture: PreloadPicture = (address) => {
  // The element is never attached: setting `src` is enough to make the browser fetch.
  new Image().src = address;
};

/** The browser's own image element, which stands in the first frame that the app draws. */
export const Picture: PictureView = (props) => {
  const { source, accessibilityLabel, contentFit, contentPosition, transition = 0, recyclingKey } = props;
  const { onLoad, onError, style, testID } = props;
  const address = typeof source === 'string' ? source : source?.uri;
  // Holds an address and no flag, so another source counts as not loaded, and below as not broken,
  // without a reset.
  const [loaded, setLoaded] = useState<string>();
  const [broken, setBroken] = useState<string>();
  // Part of the image's key: a new count makes React replace the element, which requests the same
  // address again.
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (!broken) return;
    // Android does this by itself.
    const askAgain = () => setAttempt((count) => count + 1);
    window.addEventListener('online', askAgain);
    return () => window.removeEventListener('online', askAgain);
  }, [broken]);
  // Else the browser would put its own sign in the place of a picture that is missing.
  const isSeen = address !== broken && (!transition || loaded === address);
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {address ? (
        <img
          key={`${recyclingKey} ${attempt}`}
          src={address}
          alt={accessibilityLabel}
          style={{
            ...place,
            objectFit: contentFit,
            objectPosition: contentPosition,
            filter: filterOf(props),
            opacity: isSeen ? 1 : 0,
            transition: transition ? `opacity ${transition}ms ease-out` : undefined,
          }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
            // Without a transition nothing waits for this, so a render is saved.
            if (transition) setLoaded(address);
            if (broken) setBroken(undefined);
            onLoad?.({ source: { width, height } });
          }}
          onError={() => {
            setBroken(address);
            onError?.({ error: `can't be shown: ${address}` });
          }}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
