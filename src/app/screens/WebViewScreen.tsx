/*
 * Shows the page at the route's url and decides what happens to the addresses it leads to. Until
 * the page has loaded once, the state of the connection chooses between a waiting view, a notice
 * and the page itself; after that the page stays mounted. Requests of the top frame pass through
 * follow, which turns the verdict of decideWebNavigation into loading, going back, following an
 * app link or doing nothing.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { validateHttpUrl } from '@/foundation/httpUrl';
import { locale } from '@/foundation/texts/locale';
import { followAppLink } from '@/navigation/followAppLink';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import { ShareLinkButton } from '@/navigation/header/ShareLinkButton';
import { headerGoBack } from '@/navigation/headerGoBack';
import type { ScreenProps } from '@/navigation/routes';
import { useReachable } from '@/ui/device/useReachable';
import { NoConnection } from '@/ui/kit/NoConnection';
import { screenTestID } from '@/ui/kit/testIds';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { useListingLabelColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { decideWebNavigation } from './webNavigation';

/** A web page inside the app. */
export function WebViewScreen({ navigation, route }: ScreenProps<'WebViewScreen'>) {
  const { url, title, sharingAllowed, ruvivoMode, ruvivoHeaderShown, paddingBottom, ...page } = route.params;
  const isReachable = useReachable();
  const [hasLoaded, setHasLoaded] = useState(false);
  const listBackground = useListingMainBgndColor();
  const color = useListingLabelColor();
  // Under any other route name the header is not this screen's to set, and its options are left
  // alone.
  const isStackScreen = route.name === 'WebViewScreen';

  // A layout effect sets the header before the screen is painted, so no other title flashes up. In
  // ruvivoMode the header is hidden unless ruvivoHeaderShown is true; without that mode it is
  // shown whatever the flag says.
  useLayoutEffect(() => {
    if (!isStackScreen) return;
    navigation.setOptions({
      title,
      headerShown: !ruvivoMode || ruvivoHeaderShown === true,
      headerTitle: () => <HeaderTitle title={title} />,
      headerRight: sharingAllowed ? () => <ShareLinkButton url={url} title={title} /> : undefined,
    });
  }, [isStackScreen, navigation, url, title, sharingAllowed, ruvivoMode, ruvivoHeaderShown]);

  // True lets the web view load the address, false keeps it where it is. In ruvivoMode, for
  // instance, an address equal to ruvivoHost yields 'close': the screen goes back and nothing is
  // loaded.
  const follow = (address: string): boolean => {
    switch (decideWebNavigation(address, { ruvivoMode, ruvivoHost: page.ruvivoHost })) {
      case 'load':
        return true;
      case 'close':
        headerGoBack(navigation);
        return false;
      case 'link':
        followAppLink(address);
        return false;
      case 'stop':
        return false;
    }
  };

  const content = () => {
    // A page that is there stays, with all that the reader has done on it.
    if (!hasLoaded && isReachable !== true) return isReachable === false ? <NoConnection /> : <ViewWait />;
    if (!validateHttpUrl(url)) {
      return (
        <View style={styles.error}>
          <Text style={[styles.errorText, { color }]}>{locale('global.invalidUrl').replaceAll('%URL%', url)}</Text>
        </View>
      );
    }
    // Frames inside the page load without being asked about, so an embedded one can't close the
    // screen or open an app link.
    return (
      <ZarnWebView
        source={{ uri: url }}
        style={styles.fill}
        accessibilityLabel={title}
        userAgent={page.userAgent}
        javaScriptEnabled={page.javaScriptEnabled ?? true}
        startInLoadingState
        onLoadEnd={() => setHasLoaded(true)}
        renderLoading={() => <ViewWait />}
        onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => !isTopFrame || follow(address)}
      />
    );
  };

  const backgroundColor = page.backgroundColor ?? listBackground;
  return (
    <View style={[styles.fill, { backgroundColor, paddingBottom }]} {...screenTestID('webview')}>
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  errorText: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
});
