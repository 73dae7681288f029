/*
 * Draws one issue's cover above a button; a press on either calls the same handler. The hook hands
 * over a cover or says that it is missing, and neither of the two means waiting. Meanwhile the
 * previous cover stays, dimmed and under a spinner. The frame cuts the picture at the bottom when
 * less than the whole is wanted, and a gradient then marks the cut.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfigEdition } from '@/config/accessors/configEdition';
import type { MeasuredCover } from '@/download/covers/measureCover';
import { usePreviewInfo } from '@/download/covers/usePreviewInfo';
import type { IssuedEdition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { Picture } from '@/platform/picture';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { PressArea } from '@/ui/kit/PressArea';
import { TGButton } from '@/ui/kit/TGButton';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { NoCover, PAGE_SHAPE } from '../picture/NoCover';

type Props = {
  issue: IssuedEdition;
  /** Room for the cover. */
  width: number;
  /** The share of the cover that is to be seen, from its top. */
  heightFraction: number;
  onChoose: () => void;
};

/** The cover of a day's issue, with the button that chooses the day. */
export function DayCover({ issue, width, heightFraction, onChoose }: Props) {
  const isDark = useAppColorScheme() === 'dark';
  const definition = useConfigEdition(issue.name);
  const [cover, isMissing] = usePreviewInfo(issue);
  // The last one stays until the next is there, so that the dialog keeps its shape.
  const [last, setLast] = useState<MeasuredCover>();
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends this, as the second pass finds the same object in both.
  if (cover && cover !== last) setLast(cover);
  const isWaiting = !cover && !isMissing;
  // A missing cover doesn't fall back on the last one, or another issue's picture would be drawn
  // together with NoCover.
  const shown = cover ?? (isWaiting ? last : undefined);
  // `sizeRel` is height by width: a width of 240 with 1.5 gives 360, and a fraction of 0.5 leaves
  // a frame of 180. The picture keeps its 360.
  const height = width * (shown?.sizeRel ?? PAGE_SHAPE);
  const frame = { width, height: height * heightFraction };
  return (
    <View style={styles.block}>
      <PressArea onPress={onChoose} accessibilityLabel={locale('calendar.selectPubday')} style={[styles.frame, frame]}>
        {shown ? (
          <Picture
            source={shown.uri}
            contentFit="cover"
            style={{ width, height, opacity: isWaiting ? 0.3 : 1 }}
            accessibilityLabel=""
          />
        ) : null}
        {isMissing ? <NoCover title={definition?.title} edition={issue} /> : null}
        {isWaiting ? <ActivityIndicator size="large" style={StyleSheet.absoluteFill} /> : null}
        {heightFraction < 1 ? (
          <View style={[styles.fold, { height: width / 18 }]}>
            <LinearGradient colors={['#ffffff00', isDark ? '#000000c0' : '#00000060']} />
          </View>
        ) : null}
      </PressArea>
      <TGButton
        text={locale('calendar.selectPubday')}
        width={180}
        padding={4}
        testId="select_pubday"
        onPress={onChoose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 15, paddingBottom: 15 },
  frame: { overflow: 'hidden' },
  fold: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0.8 },
});
