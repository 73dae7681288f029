/*
 * Lays supplements out in a carousel with a row of dots below. The space is measured first, and
 * the carousel is drawn only once its size is known, since the slots and covers are computed from
 * it. The carousel reports its current slot, which is kept here as state and handed to the dots.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { getConfigColor } from '@/config/look/colors';
import type { SupplementItem } from '@/foundation/records/supplement';
import { Carousel } from '@/ui/kit/Carousel';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { Dots } from './Dots';
import { SupplementsCarouselItem } from './SupplementsCarouselItem';
import { getTitleHeight } from './tileLayout';

type Props = {
  supplements: SupplementItem[];
  config: SupplementsCellConfig;
  openSupplements: (supplement: SupplementItem) => void;
};

const GAP = 20;

/** One supplement in front, the others beside it. */
export function SupplementsCarousel({ supplements, config, openSupplements }: Props) {
  // Without a width factor, or with zero, a slot takes half of the width: 150 of 300.
  const { carousel, image, title } = config;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The measured view holds the carousel but not the dots, so their height is already taken off.
  const { size, measured } = useMeasuredSize();
  // An index into the supplements, not an id, because ids can repeat.
  const [active, setActive] = useState(0);
  return (
    <View style={styles.fill}>
      <View {...measured} style={styles.fill}>
        {size ? (
          <Carousel {...size} slotWidth={size.width * (carousel?.widthFactor || 0.5)} gap={GAP} onChange={setActive}>
            {supplements.map((supplement, index) => (
              <SupplementsCarouselItem
                // biome-ignore lint/suspicious/noArrayIndexKey: feeds give several supplements the same id
                key={index}
                supplement={supplement}
                height={size.height}
                titleConfig={title}
                titleHeight={getTitleHeight(title)}
                isSquare={image?.ratio === 'square'}
                openSupplements={openSupplements}
              />
            ))}
          </Carousel>
        ) : null}
      </View>
      <Dots
        length={supplements.length}
        active={active}
        activeColor={getConfigColor(customColors, carousel?.paginationDot, scheme, '#016bd8')}
      />
    </View>
  );
}

/**
 * Used twice: the outer view fills the cell, the inner one takes what the dots leave.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
