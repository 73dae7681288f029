import { useState } from 'react';
import { View } from 'react-native';
import type { ArticleAds } from '@/config/formats/articleAds';
import { Ad } from './Ad';
import { buildAdSlot } from './adSlot';

type Props = {
  adsConfig: ArticleAds;
  tag: string;
  /** False while the article waits beside the one that is read: its ads are neither loaded nor counted yet. */
  isVisible: boolean;
};

/** The ad between an article's texts that the publisher has for a tag, if any. */
export function ArticleViewContentAd({ adsConfig, tag, isVisible }: Props) {
  const [wasSeen, setWasSeen] = useState(isVisible);
  if (isVisible && !wasSeen) setWasSeen(true);
  const config = buildAdSlot(adsConfig, tag);
  if (!config) return null;
  return wasSeen ? <Ad config={config} /> : <View style={config.size} />;
}
