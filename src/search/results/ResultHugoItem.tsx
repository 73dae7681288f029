/*
 * Draws one printed hit as a framed, swipeable row with the page's picture beside its texts. Texts
 * and sizes come from the list, which has already scaled the height; the layout comes from
 * `search.UI`, the frame's colours from the app's colour scheme, and the bookmark dot depends on
 * the uuid.
 */
import { StyleSheet, View } from 'react-native';
import { BookmarkDot } from '@/article/results/BookmarkDot';
import { ResultItemImage } from '@/article/results/ResultItemImage';
import { ResultItemText } from '@/article/results/ResultItemText';
import { ResultSwipeable, rowActions } from '@/article/results/ResultSwipeable';
import { useResultColors } from '@/article/results/useResultColors';
import { useConfig } from '@/config/accessors/configValue';
import { useIsBookmarked } from '@/config/accessors/isBookmarked';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { listRowElements } from './hugoRow';

type Props = {
  uuid: string;
  title?: string;
  text?: string;
  /** "YYYY-MM-DD". */
  publication?: string;
  /**
   * Already put together by the list from prefix, edition and page number; it is shown as it
   * stands.
   */
  editionPage: string;
  /** The picture of the page. */
  imageUrl?: string;
  radius: number;
  cellHeight: number;
  width: number;
  keywordlist: string[];
  onPressOpen: () => void;
  onPressBookmark: () => void;
};

const looks = {
  light: { backgroundColor: '#E8E8E8', borderColor: '#F8F8F8' },
  dark: { backgroundColor: '#303030', borderColor: '#808080' },
};

/** A printed article: its page and its texts in a frame. */
export function ResultHugoItem({ uuid, imageUrl, radius, cellHeight: height, width, ...props }: Props) {
  // What remains in `texts` is passed whole to ResultItemText, so a prop added to this component
  // lands there too unless it is taken out here.
  const { onPressOpen, onPressBookmark, ...texts } = props;
  // Without an `imagewidth` the texts get a `relTextWidth` of (1 - 0.35) * 100 = 65; an
  // `imagewidth` of 0.25 gives 75.
  const ui = useConfig('search.UI') ?? {};
  const isBookmarked = useIsBookmarked(uuid);
  const dotColor = useResultColors(ui).unset;
  // A scheme other than 'dark', an unset one included, gets the light look.
  const look = looks[useAppColorScheme() === 'dark' ? 'dark' : 'light'];
  // The negated form catches NaN as well as 0. It has to stay below the hooks, which must run in
  // the same order on each render.
  if (!(height > 0)) return null;
  return (
    <View style={[styles.row, { width, height }]}>
      <ResultSwipeable cellHeight={height} radius={radius} itemConf={ui} onPressBookmark={onPressBookmark}>
        <PressArea
          style={[styles.frame, look, { width, height, borderRadius: radius }]}
          accessibilityLabel={texts.title}
          onPress={onPressOpen}
          {...rowActions({ onPressBookmark })}
        >
          <ResultItemImage config={undefined} imageUrl={imageUrl} />
          <ResultItemText
            {...texts}
            config={{ elements: listRowElements(ui) }}
            relTextWidth={(1 - (ui.imagewidth ?? 0.35)) * 100}
          />
        </PressArea>
        {isBookmarked ? <BookmarkDot backgroundColor={dotColor} borderColor={look.borderColor} /> : null}
      </ResultSwipeable>
    </View>
  );
}

/**
 * The bottom margin keeps the rows apart, as their list sets no separator. The hidden overflow
 * cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { marginBottom: 10, alignSelf: 'center' },
  frame: { flexDirection: 'row', justifyContent: 'space-between', borderWidth: 1, overflow: 'hidden' },
});
