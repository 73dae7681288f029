/*
 * Turns presses on a tile into one of the steps that the press rules choose, and carries that step
 * out. A press that lacks an answer is kept in state with its cause. Two reactions repeat it, when
 * the missing fact arrives or when the screen regains focus, while the answer about mobile data
 * leads straight to opening. The waiting press is bound to an edition's uuid, so it lapses if the
 * tile comes to show another edition.
 */
import { type NavigationProp, type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { useConfig } from '@/config/accessors/configValue';
import type { FileCheck } from '@/download/covers/useEditionFileCheck';
import { useMobileDataAnswer } from '@/download/useMobileDataAnswer';
import { applog } from '@/foundation/log/applog';
import { offlineAlert } from '@/foundation/offlineAlert';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import { getTopNavigation } from '@/navigation/getTopNavigation';
import { openRoute } from '@/navigation/openRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowAllowDownload } from '@/store/slices/session';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { chooseOpenStep, choosePressStep, type PressCause } from './pressRules';
import { readerRoute } from './readerRoute';

const log = applog.extend('PublicationView');

type Tile = {
  edition: IssuedEdition;
  definition: EditionDefinition | undefined;
  /** The issue day that the tile opens. */
  pubday: string;
  access: boolean | undefined;
  isPreviewMode: boolean;
  isStored: boolean | undefined;
  /**
   * A ref, so a press reads the latest result even if no render followed it.
   */
  fileCheck: { readonly current: FileCheck };
  gridname: string;
  mainTitle: string | undefined;
};

export type TilePress = {
  onTilePress: (forced?: boolean) => void;
  onTileLongPress: () => void;
};

/** Opens a tile's edition, at once or as soon as the reader and the network let it. */
export function useTilePress(tile: Tile): TilePress {
  const { edition, definition, pubday, access, isStored } = tile;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const network = useNetInfo();
  const isReachable = network?.isInternetReachable;
  const hasPreviewBanner = Boolean(useConfig('epaper.banner.preview'));
  const zarnlogin = useConfig('sso.zarnlogin');
  const isLoginRunning = useAppSelector(({ loginReducer }) => loginReducer.isLoading);
  const mobileDownloadEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mobileDownloadEdition);
  const allowDownload = useAppSelector(({ session }) => session.allowDownload);

  // A press that waits, and for which edition: another one in its place was never pressed.
  const [waiting, setWaiting] = useState<{ uuid: string; cause: PressCause }>();
  // If the press waited for uuid 'a' and the tile now shows 'b', there is no cause and nothing
  // goes on.
  const cause = waiting?.uuid === edition.uuid ? waiting.cause : undefined;
  const waitFor = (next: PressCause) => setWaiting({ uuid: edition.uuid, cause: next });
  const forget = () => setWaiting(undefined);

  // Serves both ways out of a press: opening the reader, and the handling of denied access, which
  // gets it as the destination.
  const route = readerRoute(edition, definition, pubday);
  const onDevice = () => ({ isStored, fileCheck: tile.fileCheck.current, isReachable });

  const openEdition = () => {
    // Tests the source once more, since time may have passed between the press and the answer
    // about mobile data. This can put the press back to waiting, now for the network or the
    // device.
    const step = chooseOpenStep(onDevice());
    log.info(`Open edition from <${tile.gridname}>, ${edition.id} ${edition.uuid}: ${step}`);
    if (step === 'network' || step === 'device') waitFor(step);
    else if (step === 'offline') void offlineAlert();
    else openRoute(navigation.getParent('StackNavigator') ?? getTopNavigation(navigation), route.name, route.params);
  };

  const onTilePress = (forced?: boolean) => {
    // Passes on undefined access and network values as they are; the rules treat unknown
    // differently from false.
    const step = choosePressStep({
      ...onDevice(),
      access,
      isFocused,
      isForced: forced === true,
      isPreviewMode: tile.isPreviewMode,
      isLoginRunning,
      hasDefinition: definition !== undefined,
      hasPreviewBanner,
      isWifi: network?.wifiConnect,
      mobileDownloadEdition,
      allowDownload,
    });
    log.info(`press on ${edition.id}/${pubday}: ${step}`);
    switch (step) {
      case 'ignore':
      case 'wait for login':
        return;
      case 'offline':
        return void offlineAlert();
      case 'deny':
        return void dispatch(handleAccessDenied(navigation, route, tile.mainTitle, definition?.title));
      case 'open':
        return openEdition();
      case 'permission':
        // The cause is recorded before the question is raised, so that the answer finds a press to
        // go on with.
        waitFor(step);
        return void dispatch(setShowAllowDownload(true));
      default:
        // What remains here is access, network or device, for which the press waits without asking
        // the reader.
        waitFor(step);
    }
  };

  // Leaving the screen drops a waiting press unless it waits for permission. On return that one
  // goes through the rules again, and the question reappears if it is still needed.
  useReaction('go on in focus', [isFocused], () => {
    // Somewhere else the reader does something else: only the question about mobile data is asked again.
    if (!isFocused && cause !== 'permission') forget();
    if (!isFocused || cause !== 'permission') return;
    // Must precede the repeated press, which may record a new cause; the other way round that
    // cause would be wiped out.
    forget();
    onTilePress();
  });

  // Goes to openEdition and not through onTilePress, so access and the mobile data rule aren't
  // tested again, only where the edition can come from.
  useMobileDataAnswer(cause === 'permission' ? waiting : undefined, () => {
    forget();
    openEdition();
  });

  // Covers access, network and device; permission has its own two paths above.
  useReaction('go on when what a press waits for is known', [access, isReachable, isStored], () => {
    if (!isFocused || cause === undefined || cause === 'permission') return;
    // Known doesn't mean favourable: access false and a network that can't be reached count too,
    // and the repeated press then leads to a denial or, without local files, to 'offline' or a
    // wait for the device.
    const known = {
      access: access !== undefined,
      network: typeof isReachable === 'boolean',
      device: isStored !== undefined,
    };
    // A change in one of the other values leaves the press waiting, for example when isStored
    // arrives while the cause is 'network'.
    if (!known[cause]) return;
    forget();
    onTilePress();
  });

  return {
    onTilePress,
    onTileLongPress: () => {
      log.error(`onLongPress: ${zarnlogin}`);
      // Requires exactly true, so an unset option leaves a long press without a screen to open.
      if (zarnlogin === true) openRoute(navigation, 'LoginScreen', { zarnlogin: true });
    },
  };
}
