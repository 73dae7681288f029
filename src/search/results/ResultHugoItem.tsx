import { StyleSheet, View } from 'react-native';
import { ResultItemImage } from '@/article/results/ResultItemImage';
import { ResultItemText } from '@/article/results/ResultItemText';
import { useConfig } from '@/config/accessors/configValue';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { listRowElements } from './hugoRow';

type Props = {
  title?: string;
  text?: string;
  /** "YYYY-MM-DD". */
  publication?: string;
  editionPage: string;
  /** The picture of the page. */
  imageUrl?: string;
  radius: number;
  cellHeight: number;
  width: number;
  keywordlist: string[];
  onPressOpen: () => void;
};

const looks = {
  light: { backgroundColor: '#E8E8E8', borderColor: '#F8F8F8' },
  dark: { backgroundColor: '#303030', borderColor: '#808080' },
};

/** A printed article: its page and its texts in a frame. */
export function ResultHugoItem({ imageUrl, radius, cellHeight: height, width, onPressOpen, ...texts }: Props) {
  const ui = useConfig('search.UI') ?? {};
  const look = looks[useAppColorScheme() === 'dark' ? 'dark' : 'light'];
  if (!(height > 0)) return null;
  return (
    <View style={[styles.row, { width, height }]}>
      <PressArea
        style={[styles.frame, look, { width, height, borderRadius: radius }]}
        accessibilityLabel={texts.title}
        onPress={onPressOpen}
      >
        <ResultItemImage config={undefined} imageUrl={imageUrl} />
        <ResultItemText
          {...texts}
          config={{ elements: listRowElements(ui) }}
          relTextWidth={(1 - (ui.imagewidth ?? 0.35)) * 100}
        />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 10, alignSelf: 'center' },
  frame: { flexDirection: 'row', justifyContent: 'space-between', borderWidth: 1, overflow: 'hidden' },
});
