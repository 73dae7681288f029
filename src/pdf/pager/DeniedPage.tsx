import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useIsSubscriber } from '@/account/loggedIn';
import { locale } from '@/foundation/texts/locale';
import { TGButton } from '@/ui/kit/TGButton';
import { useListingItemBgndColor, useListingLabelColor } from '@/ui/look/listingColors';

type Props = {
  /** Of what is seen of the page. */
  height: number;
  onOpen: () => void;
};

/** Says why a page is blurred. A tap anywhere does what the button does. */
export function DeniedPage({ height, onOpen }: Props) {
  const isSubscriber = useIsSubscriber();
  const backgroundColor = useListingItemBgndColor();
  const color = useListingLabelColor();
  const text = (name: string) => locale(`shell.deniedPage.${isSubscriber ? 'subscriber' : 'guest'}.${name}`);
  return (
    <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onOpen}>
      <View style={[styles.place, { height }]}>
        <View style={[styles.card, { backgroundColor }]}>
          <Text style={[styles.text, { color }]}>{text('reason')}</Text>
          <TGButton text={text('button')} height={44} testId="denied_page" onPress={onOpen} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    maxWidth: 320,
    gap: 16,
    padding: 20,
    borderRadius: 12,
    boxShadow: '0 2px 16px rgba(0, 0, 0, 0.25)',
  },
  text: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
});
