/*
 * Puts an ad into a box of fixed height, 50 points unless the ad says otherwise.
 */
import { View } from 'react-native';
import type { ListAd as ListAdConfig } from '@/config/formats/remoteConfig/media';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { GridAd } from '../GridAd';
import { GridHtml } from '../GridHtml';

/** An ad between the entries of a list. */
export function ListAd({ ad }: { ad: ListAdConfig }) {
  // Only `html` gets the HTML cell; any other type, or none, is drawn as an ordinary ad.
  const Ad = ad.contentType === 'html' ? GridHtml : GridAd;
  return (
    <View style={[{ height: ad.height ?? 50 }, getMarginStyles(ad), getPaddingStyles(ad)]}>
      <Ad config={ad} />
    </View>
  );
}
