/*
 * Draws one ad box in the configured size, filled either with a picture or with an embedded page.
 * The picture's address and the tap's destination are resolved through useGlobalUrl, while
 * AdWebview gets the config as it came and works with the raw address. A tap on the box opens the
 * destination in the app's own web view screen.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { Picture } from '@/platform/picture';
import { testID } from '@/ui/kit/testIds';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { AdWebview } from './AdWebview';
import type { AdSlotConfig } from './adSlot';

/** The box of an ad: a picture that leads to the advertiser, or a page of its own. */
export function Ad({ config }: { config: AdSlotConfig }) {
  const navigation = useNavigation<AppNavigation>();
  const backgroundColor = useDefaultColors().bgndMainColor;
  const image = useGlobalUrl(config.webUrl);
  const destination = useGlobalUrl(config.destinationUrl);
  const title = locale('global.advertisement');
  const open = () => {
    // The raw address is the same test that disables the box; the resolved one is needed as well,
    // so a tap does nothing while it is empty.
    if (config.destinationUrl && destination) {
      navigation.navigate('WebViewScreen', { title, url: destination, sharingAllowed: true });
    }
  };
  return (
    <Pressable
      onPress={open}
      disabled={!config.destinationUrl}
      // A page speaks for itself.
      accessible={!config.isHtmlContent}
      accessibilityRole={config.destinationUrl && !config.isHtmlContent ? 'link' : undefined}
      accessibilityLabel={config.isHtmlContent ? undefined : title}
      style={[styles.box, config.size, { backgroundColor }]}
      {...testID('article_ad')}
    >
      {config.isHtmlContent ? (
        <AdWebview config={config} />
      ) : (
        <Picture source={image} contentFit="contain" accessibilityLabel="" style={styles.image} />
      )}
    </Pressable>
  );
}

/**
 * In a column narrower than the slot the box shrinks in width but keeps its configured height;
 * contentFit then leaves bars instead of distorting the picture.
 */
const styles = StyleSheet.create({
  box: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  image: { width: '100%', height: '100%' },
});
