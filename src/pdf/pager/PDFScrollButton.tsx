import { Pressable, StyleSheet, View } from 'react-native';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { pdfTestID } from '@/ui/kit/testIds';

type Props = {
  accessibilityLabel: string;
  onPress: () => void;
  /** The button stands in the middle of this height. */
  viewHeight: number;
};

const HEIGHT = 90;

/** Turns to the next pages, at the right edge. */
export const PDFScrollButtonNext = (props: Props) => (
  <ScrollButton {...props} icon="chevron-right" side={styles.right} name="nav_next" />
);

/** Turns back, at the left edge. */
export const PDFScrollButtonPrev = (props: Props) => (
  <ScrollButton {...props} icon="chevron-left" side={styles.left} name="nav_prev" />
);

type ButtonProps = Props & { icon: string; side: object; name: string };

const ScrollButton = ({ accessibilityLabel, onPress, viewHeight, icon, side, name }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    style={({ pressed }) => [styles.button, side, { top: (viewHeight - HEIGHT) / 2, opacity: pressed ? 0.25 : 0.5 }]}
    {...pdfTestID(name)}
  >
    <View>
      <IconViewConfig name={icon} size={30} color="#404040" />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 6,
    width: 50,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#d0d0d0',
  },
  right: { right: 0, borderTopLeftRadius: 15, borderBottomLeftRadius: 15 },
  left: { left: 0, borderTopRightRadius: 15, borderBottomRightRadius: 15 },
});
