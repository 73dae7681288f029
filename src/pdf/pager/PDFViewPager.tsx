import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConfig } from '@/config/accessors/configValue';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useActivityColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { useReadingEdition } from '../readingEdition';
import { type PagerProps, ReadingPager } from './ReadingPager';

/** The pages of the edition being read, to swipe through. */
export function PDFViewPager(props: PagerProps) {
  const reading = useReadingEdition();
  const pdfView = useConfig('pdfView');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { bgndSectionColor } = useDefaultColors();
  const activityColor = useActivityColor();
  const { bottom } = useSafeAreaInsets();
  const { size, measured } = useMeasuredSize();
  const backgroundColor = getConfigBackgroundColor(customColors, pdfView, scheme, bgndSectionColor);
  const sectionList = pdfView?.sectionList;
  const hasSections = sectionList?.enabled === true && reading?.editionInfo.paper !== 'supplement';
  const sectionHeight = hasSections ? (sectionList.height ?? 50) : 0;

  return (
    <View {...measured} style={[styles.pager, { backgroundColor }]} {...screenTestID('pdf_viewer')}>
      {reading && size ? (
        <ReadingPager
          {...props}
          reading={reading}
          width={size.width}
          height={size.height - bottom - sectionHeight}
          isLandscape={size.width > size.height}
          sectionHeight={sectionHeight}
        />
      ) : (
        <ActivityIndicator size="large" color={activityColor} style={styles.waiting} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden', zIndex: 1 },
  waiting: { flex: 1 },
});
