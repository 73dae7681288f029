/*
 * Shows a web widget with brochures once configuration, network and consent allow it. GridRuvivo
 * decides between an error, a connection notice, the consent notice and the widget. Widget
 * measures its cell, and useWidgetUrl turns size, region and colour into an address for the web
 * view. Requests from the page come back to Widget, which lets them load, opens a brochure on a
 * screen of its own or refuses them.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RuvivoCellConfig } from '@/config/formats/cells/ruvivoCell';
import { getColorNoCheck } from '@/config/look/colors';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { GridError } from '@/grid/components/GridError';
import { TitledCell } from '@/grid/components/TitledCell';
import type { GridCellProps } from '@/grid/gridParts';
import type { AppNavigation } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { NoConnection } from '@/ui/kit/NoConnection';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { NothingThere } from '../supplements/NothingThere';
import { ConsentInfo } from './ConsentInfo';
import { useSettledSize } from './useSettledSize';
import { buildWidgetUrl, decideRequest, findRegion, findRuvivoFault } from './widgetUrl';

/** The brochures of the reader's region, from a service that the reader has to agree to. */
export function GridRuvivo({ config: { ruvivoConfig, containerTitle } }: GridCellProps) {
  const network = useNetInfo();
  // Only an explicit true counts; settings that are missing or were never answered mean no
  // consent.
  const hasConsent = useAppSelector(({ settingsReducer }) => settingsReducer.consentZarnSettings?.ruvivo === true);
  const fault = findRuvivoFault(ruvivoConfig);
  if (fault || !ruvivoConfig) return <GridError message={`${fault}`} />;

  const content = () => {
    // Only a definite false shows the connection notice. While the state is known but the
    // reachability isn't, the cell stays empty, which avoids a flash of the notice; without any
    // network state it goes on.
    if (network?.isInternetReachable === false) return <NoConnection />;
    if (network && network.isInternetReachable !== true) return null;
    // The type has to match the key read for hasConsent, because ConsentInfo writes the consent
    // under it. Its button then changes the store and this cell renders the widget.
    return hasConsent ? <Widget config={ruvivoConfig} title={containerTitle?.text} /> : <ConsentInfo type="ruvivo" />;
  };
  return <TitledCell title={containerTitle}>{content()}</TitledCell>;
}

/** The widget's address, once the cell has its size and while the app is on show. */
function useWidgetUrl(config: RuvivoCellConfig, size: { width: number; height: number } | undefined) {
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const isActive = useAppState() !== 'background';
  const region = findRegion(config, edition);
  // All hooks have run by now, so returning early keeps their order. Without a region there is no
  // address either, and the cell says that nothing is there.
  if (!region) return { hasBrochures: false };
  const color = getColorNoCheck(customColors, config.title?.color, scheme, '#8E8E8E');
  // In the background the address becomes undefined, which takes the web view off the screen; on
  // return it is built again and the page loads anew.
  return { hasBrochures: true, url: size && isActive ? buildWidgetUrl(config, region, size, color) : undefined };
}

function Widget({ config, title }: { config: RuvivoCellConfig; title: string | undefined }) {
  const navigation = useNavigation<AppNavigation>();
  const { size, measured } = useMeasuredSize();
  // The size goes through useSettledSize before it reaches the address, since each new address
  // means a new web view.
  const { hasBrochures, url } = useWidgetUrl(config, useSettledSize(size));
  const userAgent = useAppSelector(({ session }) => session.userAgent);
  const { bottom } = useSafeAreaInsets();

  // Only a new address leaves a breadcrumb, not each render.
  useEffect(() => {
    if (url) addBreadcrumb('ruvivo', url);
  }, [url]);

  // The result tells the web view whether it may load the address. A brochure opens on its own
  // screen and returns false, so the widget stays where it was; other decisions than "load" also
  // return false. The header is shown unless the configuration says false.
  const follow = (address: string): boolean => {
    const decision = decideRequest(address, url ?? '');
    if (decision === 'brochure') {
      navigation.navigate('WebViewScreen', {
        url: address,
        title,
        sharingAllowed: config.sharingAllowed,
        ruvivoMode: true,
        ruvivoHeaderShown: config.headerShown ?? true,
        paddingBottom: bottom,
        ruvivoHost: config.android?.host,
      });
    }
    return decision === 'load';
  };
  // The outer View is rendered even without an address, because its measured size is needed to
  // build one. The web view also waits for the user agent, and its key makes a changed address
  // start a fresh view instead of navigating within the old one.
  return (
    <View {...measured} style={styles.fill}>
      {hasBrochures ? null : <NothingThere />}
      {url && userAgent ? (
        <ZarnWebView
          key={url}
          source={{ uri: url }}
          style={styles.page}
          accessibilityLabel={title}
          userAgent={userAgent}
          sharedCookiesEnabled
          startInLoadingState
          renderLoading={() => <ActivityIndicator size="large" color="#808080" style={styles.fill} />}
          onShouldStartLoadWithRequest={({ url: address }) => follow(address)}
        />
      ) : null}
    </View>
  );
}

/**
 * At first the measured View has no content, so it is flex: 1 that gives it a height to measure.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, page: { flex: 1, backgroundColor: 'transparent' } });
