/*
 * Draws one slot of the carousel: a cover with an optional line of title below, all of it one
 * press area. The parent gives the full height and the part meant for the title; the cover gets
 * the rest, and its width follows from its shape. The title is also the label for screen readers,
 * so the picture has an empty one.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import type { SupplementItem } from '@/foundation/records/supplement';
import { Picture } from '@/platform/picture';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  supplement: SupplementItem;
  /** Of the carousel. */
  height: number;
  /**
   * When undefined, the title row is left out and the cover is centred instead of standing at the
   * bottom.
   */
  titleConfig: SupplementsCellConfig['title'];
  /**
   * Taken off the height of the cover: with a height of 250 and 30 for the title, 220 remain.
   */
  titleHeight: number;
  /**
   * Chooses the ratio of width to height, 1 or 0.71. A cover 220 high is then 220 or 156.2 wide.
   */
  isSquare: boolean;
  openSupplements: (supplement: SupplementItem) => void;
};

/** A supplement in a carousel. */
export function SupplementsCarouselItem({ supplement, height, titleConfig, titleHeight, isSquare, ...actions }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  return (
    <PressArea
      style={styles.slot}
      accessibilityLabel={supplement.title}
      onPress={() => actions.openSupplements(supplement)}
      {...testID('supplement')}
    >
      <Picture
        source={supplement.previewMedium}
        contentFit="contain"
        contentPosition={titleConfig ? 'bottom center' : 'center'}
        cachePolicy="memory-disk"
        recyclingKey={supplement.id}
        style={[styles.cover, { height: height - titleHeight, aspectRatio: isSquare ? 1 : 0.71 }]}
        accessibilityLabel=""
      />
      {titleConfig ? (
        <View style={[{ height: titleHeight }, getPaddingStyles(titleConfig)]}>
          <Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.title, getTextElementStyles(customColors, titleConfig, scheme)]}
          >
            {supplement.title}
          </Text>
        </View>
      ) : null}
    </PressArea>
  );
}

/**
 * The limit on the cover's width keeps it inside its slot when the height would make it wider.
 */
const styles = StyleSheet.create({
  slot: { flex: 1, alignItems: 'center' },
  cover: { maxWidth: '100%' },
  title: { textAlign: 'center' },
});
