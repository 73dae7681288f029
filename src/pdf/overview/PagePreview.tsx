/*
 * Draws one page of the overview as a pressable tile: section, number and, below them, the picture
 * in a frame of the right proportions. Width, shape and blur are worked out by the list, while
 * colours, borders and shadows are looked up here from the configuration. A press hands the whole
 * page record back through `jumpToPage`. Being wrapped in `memo`, the tile renders again when a
 * prop changes by identity or when one of its hooks reports a change.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PreviewListConfig } from '@/config/formats/cells/previewList';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { getShadowStyles } from '@/config/look/shadows';
import { getTextElementStyles } from '@/config/look/texts';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { PressArea } from '@/ui/kit/PressArea';
import { pdfTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { jumpText } from '../pages/jumpTarget';
import { PagePicture } from '../pageViews/PagePicture';

type Props = {
  page: PageEntry;
  edition: IssuedEdition;
  width: number;
  /** Height divided by width. */
  shape: number;
  config: PreviewListConfig['page'];
  /**
   * Handed on to the picture as it is; undefined for a page that isn't to be blurred.
   */
  blur?: number;
  /** The reader shows it. */
  isCurrent: boolean;
  jumpToPage: (page: PageEntry) => void;
};

/** A page of the overview: its section, its number and what it looks like. */
export const PagePreview = memo(function PagePreview(props: Props) {
  const { page, edition, width, shape, config, blur, isCurrent, jumpToPage } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const accent = useColorFromConfig('commonGui.customBackgroundColor', '#000');
  // A plain function that returns an element, not a component, so it must not call hooks; it uses
  // the colours and the scheme read above. Texts stay on one line and ignore the system's font
  // scaling, which keeps the tiles of a row equally high.
  const line = (element: unknown, text: string) => (
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[getMarginStyles(element), getTextElementStyles(customColors, element, scheme)]}
    >
      {text}
    </Text>
  );
  // A prefix of "Page " and page 7 give "Page 7". A page number that is missing or 0 gives an
  // empty text, and then the line is left out altogether, prefix included.
  const number = page.page ? `${config?.number?.text ?? ''}${page.page}` : '';
  const backgroundColor = config?.backgroundColor ? getConfigBackgroundColor(customColors, config, scheme) : undefined;
  // The frame's height follows from the width: 200 wide with a shape of 1.5 makes 300. A negative
  // shape is raised to 0, so the height can't become negative. The mark of the current page is
  // laid over the picture, so it neither shifts nor shrinks it.
  return (
    <PressArea
      onPress={() => jumpToPage(page)}
      style={[styles.page, { width, backgroundColor }]}
      accessibilityState={{ selected: isCurrent }}
      {...pdfTestID(`overview_${jumpText(page)}`)}
    >
      {page.section ? line(config?.title, page.section) : null}
      {number ? line(config?.number, number) : null}
      <View
        style={[
          styles.picture,
          { height: width * Math.max(shape, 0) },
          getBorderStyles(customColors, config, scheme),
          getShadowStyles(customColors, config, scheme),
        ]}
      >
        <PagePicture page={page} edition={edition} blur={blur} />
        {isCurrent ? <View style={[StyleSheet.absoluteFill, styles.current, { borderColor: accent }]} /> : null}
      </View>
    </PressArea>
  );
});

/**
 * `overflow` cuts the picture and the mark to the frame, and the white ground shows wherever the
 * picture doesn't cover it.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: 2 },
  current: { borderWidth: 4, borderRadius: 4 },
  picture: { width: '100%', backgroundColor: '#fff', overflow: 'hidden' },
});
