import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useIsSubscriber } from '@/account/loggedIn';
import { getNoAccessText } from '@/account/routeAccess';
import { useConfigEdition } from '@/config/accessors/configEdition';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { TGButton } from '@/ui/kit/TGButton';
import { useListingItemBgndColor, useListingLabelColor } from '@/ui/look/listingColors';

type Props = {
  /** Of what is seen of the page. */
  height: number;
  /** Its name. */
  edition: string;
  isCurrent: boolean;
  onOpen: () => void;
};

/** Says why a page is blurred. For guests, a tap anywhere does what the button does. */
export function DeniedPage({ height, edition, isCurrent, onOpen }: Props) {
  const isSubscriber = useIsSubscriber();
  const title = useConfigEdition(edition)?.title;
  const noAccess = useAppSelector((state) => getNoAccessText(state, undefined, title));
  const backgroundColor = useListingItemBgndColor();
  const color = useListingLabelColor();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={isSubscriber}
      style={[StyleSheet.absoluteFill, isSubscriber && styles.plain]}
      onPress={onOpen}
    >
      <View style={[styles.place, { height }]}>
        <View style={[styles.card, { backgroundColor }]}>
          <Text style={[styles.text, { color }]}>{isSubscriber ? noAccess : locale('shell.deniedPage.reason')}</Text>
          {isSubscriber ? null : (
            <TGButton
              text={locale('shell.deniedPage.button')}
              height={44}
              testId="denied_page"
              // Else Tab would turn the pages.
              tabIndex={isCurrent ? 0 : -1}
              onPress={onOpen}
            />
          )}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  plain: { cursor: 'auto' },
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
