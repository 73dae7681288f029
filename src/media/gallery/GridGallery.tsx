/*
 * Shows pictures in a pager inside a grid cell, and the same pictures in a second pager inside a
 * modal after a tap. Both pagers report their page to one shared index. The viewer starts from
 * that index when it opens, and the pager in the cell is moved to it when the viewer closes.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import { TitledCell } from '@/grid/components/TitledCell';
import { useBoxLook } from '@/grid/components/useBoxLook';
import type { GridCellProps } from '@/grid/gridParts';
import { Picture } from '@/platform/picture';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import { type PagerHandle, ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { MediaModal } from '../lists/MediaModal';

type Props = GridCellProps & {
  /** In place of the configured pictures. */
  imageList?: string[];
};

/** Pictures to swipe through. A tap shows them large. */
export function GridGallery({ config, imageList }: Props) {
  // An empty imageList still wins, since only null or undefined falls back to the configuration.
  // The type is unknown because configured values may have any shape; the two checks below must
  // pass before anything is mapped.
  const images: unknown = imageList ?? config.images;
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const { backgroundColor } = useBoxLook(config);
  // An effect event reads the latest index without making it a dependency. As a plain dependency
  // it would call setPage after every swipe, also while the viewer is open.
  const follow = useEffectEvent(() => pager.current?.setPage(current));
  // Only now: the closing viewer gives the focus back to the picture that had opened it, where browsers would stay then.
  useEffect(() => {
    // Runs on the first render too, where the index is still 0. It stands above the early returns
    // because hooks must run in the same order on every render.
    if (!isOpen) follow();
  }, [isOpen]);
  if (!images) return <GridError message="missing image urls." />;
  if (!Array.isArray(images)) return <GridError message="images value should be an array of strings." />;

  const picture = (url: string) => (
    <Picture source={url} contentFit="contain" cachePolicy="none" style={styles.fill} accessibilityLabel="" />
  );
  // Serves both pagers, so swipes in the viewer already count while the cell behind it still shows
  // the old page.
  const select = ({ nativeEvent }: { nativeEvent: { position: number } }) => setCurrent(nativeEvent.position);
  return (
    <TitledCell title={config.containerTitle}>
      <ZarnViewPager
        ref={pager}
        style={[styles.fill, { backgroundColor }]}
        overScrollMode="never"
        showPageIndicator
        onPageSelected={select}
      >
        {images.map((url: string, index) => (
          <PressArea
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture is its place
            key={index}
            style={styles.fill}
            accessibilityLabel={`${index + 1} / ${images.length}`}
            onPress={() => setIsOpen(true)}
            {...testID('gallery_picture')}
          >
            {picture(url)}
          </PressArea>
        ))}
      </ZarnViewPager>
      {isOpen ? (
        <MediaModal name={locale('shell.showImages')} onClose={() => setIsOpen(false)}>
          <ZarnViewPager
            style={[styles.fill, { backgroundColor }]}
            initialPage={current}
            overScrollMode="never"
            showPageIndicator
            onPageSelected={select}
          >
            {images.map((url: string, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a picture is its place
              <View key={index} style={styles.fill}>
                {picture(url)}
              </View>
            ))}
          </ZarnViewPager>
        </MediaModal>
      ) : null}
    </TitledCell>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
