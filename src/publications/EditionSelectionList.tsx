/*
 * Draws the choice of editions as a framed panel with a title and scrolling rows. It holds no
 * state: the current edition comes in from outside, and a pressed row hands its edition to
 * `onClose`, which has to do the rest. Colours follow the light or dark scheme, and sizes follow
 * the window.
 */
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { EditionDefinition } from '@/foundation/records/edition';
import { standardFont } from '@/foundation/standardFont';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID, modalTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

type Props = {
  configEditionList: EditionDefinition[];
  /** The one chosen now. */
  edition: EditionDefinition | undefined;
  /**
   * Called only with a chosen edition. Dismissing without a choice is up to whatever surrounds the
   * list.
   */
  onClose: (edition: EditionDefinition) => void;
};

/**
 * Upper limit of the panel's width, in the layout's own units.
 */
const MOST_WIDTH = 450;
/** Wider windows have room for larger rows. */
const WIDE = 500;

/**
 * All hooks run before the branch on `isCurrent`, so a row may become current without changing
 * their order.
 */
function useRowLook(isCurrent: boolean) {
  const isDark = useAppColorScheme() === 'dark';
  const accent = useColorFromConfig('commonGui.customBackgroundColor');
  // A window of exactly 500 still gets 16, one of 501 gets 18. The current row adds 2 to either.
  const size = useWindowDimensions().width > WIDE ? 18 : 16;
  if (!isCurrent)
    return { text: { fontFamily: standardFont(), fontSize: size, color: isDark ? '#e0e0e0' : '#5f5f5f' } };
  // Only the current row has a background. For the others it is undefined, and the panel shows
  // through.
  return {
    text: {
      fontFamily: standardFont(),
      fontWeight: 'bold',
      fontSize: size + 2,
      color: isDark ? 'lightblue' : accent,
    } as const,
    backgroundColor: isDark ? '#404040' : 'lightgray',
  };
}

/**
 * Tells the selection to screen readers as well, since the look alone wouldn't reach them.
 */
function EditionRow({
  edition,
  isCurrent,
  onPress,
}: {
  edition: EditionDefinition;
  isCurrent: boolean;
  onPress: () => void;
}) {
  const { text, backgroundColor } = useRowLook(isCurrent);
  return (
    <PressArea
      onPress={onPress}
      accessibilityState={{ selected: isCurrent }}
      style={[styles.row, { backgroundColor }]}
      {...editionTestID('choice', edition.name)}
    >
      <Text allowFontScaling={false} style={text}>
        {edition.title}
      </Text>
    </PressArea>
  );
}

/** The editions of all papers to choose from. */
export function EditionSelectionList({ configEditionList, edition, onClose }: Props) {
  const isDark = useAppColorScheme() === 'dark';
  const { bgndAreaColor } = useDefaultColors();
  const { width } = useWindowDimensions();
  // Leaves 20 beside the panel in narrow windows: a width of 360 gives 340, while 800 gives the
  // limit of 450.
  const frame = {
    width: Math.min(MOST_WIDTH, width - 20),
    backgroundColor: bgndAreaColor,
    borderColor: isDark ? 'gray' : 'lightgray',
  };
  return (
    <View style={[styles.panel, frame]} {...modalTestID('editions')}>
      <View style={styles.title}>
        <IconViewConfig name="newspaper" size={22} color={isDark ? '#e0e0e0' : '#7f7f7f'} />
        <Text allowFontScaling={false} style={[styles.titleText, { color: isDark ? '#e0e0e0' : '#5f5f5f' }]}>
          {locale('editionlist.title')}
        </Text>
      </View>
      <ScrollView bounces={false} overScrollMode="never" style={styles.list}>
        {configEditionList.map((entry) => (
          <EditionRow
            key={`${entry.paper}/${entry.name}`}
            edition={entry}
            isCurrent={entry.name === edition?.name}
            onPress={() => onClose(entry)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Without growing, the list is only as high as its rows. When they exceed the panel's maximum
 * height, it shrinks and scrolls.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: '100%', padding: 10, borderRadius: 10, borderWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  titleText: { fontFamily: standardFont(), fontSize: 22, fontWeight: 'bold' },
  list: { flexGrow: 0 },
  row: { minHeight: 44, justifyContent: 'center', padding: 6, paddingLeft: 20, borderRadius: 4 },
});
