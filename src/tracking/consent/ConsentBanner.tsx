/*
 * Draws the consent dialog from the publisher's startup request and keeps the reader's choices in
 * the store. On mount the proposals for the requests are stored; after that each switch writes its
 * own choice at once, and the rows are drawn from what the store holds. The buttons only finish
 * the dialog: they record the version that was answered and then call screenClose. Links open
 * inside the app or in the system's browser, as the caller decides.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import type { StartupRequest } from '@/config/formats/messages/startupRequest';
import type { LinkItem } from '@/config/formats/messages/textFormats';
import { getBoxStyles } from '@/config/look/boxes';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { applog } from '@/foundation/log/applog';
import type { AppNavigation } from '@/navigation/routes';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setStartupRequestVersion } from '@/store/slices/messages';
import { setConsentZarnSettings } from '@/store/slices/settingsReducer';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { TGButton } from '@/ui/kit/TGButton';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ConsentItemText } from './ConsentItemText';
import { ConsentRequestRow } from './ConsentRequestRow';
import { acceptAll, addProposals, isAccepted, isAnswer } from './consentChoices';

const log = applog.extend('ConsentBanner');

type Props = {
  startupRequest: StartupRequest;
  /** Called when the reader has answered with a button. */
  screenClose: () => void;
  /**
   * Without buttons nothing here calls screenClose or records a version; the switches still store
   * their choices.
   */
  showButtons: boolean;
  /** Open links in the system's browser, where there are no screens yet. */
  externalLinks?: boolean;
  /**
   * The width is fixed, the height is only a minimum, so a long request makes the box grow.
   */
  winDims: { width: number; height: number };
};

const openOutside = (url: string): void => {
  Linking.openURL(url).then(
    () => log.info('called url ', url),
    (error: unknown) => log.warn('called url ', url, error),
  );
};

/** Asks for the reader's consent in the publisher's own words, with a switch for each question. */
export function ConsentBanner({ startupRequest, screenClose, showButtons, externalLinks, winDims }: Props) {
  // The lists may be missing in the publisher's document; empty defaults let the code below map
  // over them without checks.
  const { header, frame, requests = [], links = [], buttons = [] } = startupRequest;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const version = useMessagesConfig()?.version;
  const choices = useAppSelector(({ settingsReducer }) => settingsReducer.consentZarnSettings);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();

  // An effect event sees the requests and choices of the latest render without being a dependency,
  // so storing the proposals cannot set off the effect again. Nothing is dispatched when
  // addProposals has no result.
  const propose = useEffectEvent(() => {
    const complete = addProposals(requests, choices);
    if (complete) dispatch(setConsentZarnSettings(complete));
  });
  // Runs once per mount: a request that changes while the dialog is open gets no new proposals.
  useEffect(() => propose(), []);

  const openPage = (url: string) => (externalLinks ? openOutside(url) : navigation.navigate('WebViewScreen', { url }));
  const answer = (type: string | undefined) => {
    // A button whose type is no known answer does nothing, and the dialog stays open.
    if (!isAnswer(type)) return;
    // Choices and version belong together, so they are dispatched in one batch and before the
    // dialog closes.
    batch(() => {
      // Only submitall changes the choices; with another answer they stay as the switches have
      // left them.
      if (type === 'submitall') dispatch(setConsentZarnSettings(acceptAll(requests, choices)));
      // This is the version of the current messages config, not a value of the request that was
      // passed in. While there is none, the dialog closes without recording one.
      if (version !== undefined) dispatch(setStartupRequestVersion(version));
    });
    screenClose();
  };
  // An item without an address gets no handler and so is drawn as plain text, not as a link.
  const link = (item: LinkItem, index: number) => {
    const { url } = item;
    return (
      <ConsentItemText key={index} item={item} style={styles.link} onPress={url ? () => openPage(url) : undefined} />
    );
  };

  // The side padding depends on the width handed in, not on the device: 500 still gets 12, and 501
  // gets 30.
  return (
    <View
      style={[
        styles.box,
        { width: winDims.width, minHeight: winDims.height },
        getBoxStyles(customColors, frame && { backgroundColor: frame.backgroundColor, border: frame.border }, scheme),
        { paddingHorizontal: winDims.width > 500 ? 30 : 12 },
      ]}
    >
      {header?.icon?.name ? (
        <View style={getMarginStyles(header.icon)}>
          <IconViewConfig
            name={header.icon.name}
            size={header.icon.size ?? 24}
            color={getColorFromConfig(customColors, header.icon.color, scheme, 'green')}
          />
        </View>
      ) : null}
      <ConsentItemText item={header?.title} isHeader />
      <ConsentItemText item={header?.text} style={styles.text} />
      {requests.map((request, index) => (
        <ConsentRequestRow
          // biome-ignore lint/suspicious/noArrayIndexKey: the document's lists keep their order
          key={index}
          request={request}
          isOn={isAccepted(request, choices)}
          onChange={(isOn) => {
            // The spread keeps the answers to the other questions. A request without a type has no
            // key to be stored under, so its switch changes nothing in the store.
            if (request.type) dispatch(setConsentZarnSettings({ ...choices, [request.type]: isOn }));
          }}
          openLink={openPage}
        />
      ))}
      {links.map(link)}
      {showButtons
        ? buttons.map(({ label, type }, index) => (
            <TGButton
              // biome-ignore lint/suspicious/noArrayIndexKey: the document's lists keep their order
              key={index}
              text={label}
              lines={2}
              width={260}
              height={BUTTON_HEIGHT}
              marginBottom={16}
              padding={4}
              testId={`consent_${type ?? index}`}
              onPress={() => answer(type)}
            />
          ))
        : null}
    </View>
  );
}

/** Holds two lines. */
const BUTTON_HEIGHT = 48;

const styles = StyleSheet.create({
  box: { alignItems: 'center', overflow: 'hidden' },
  text: { marginVertical: 10 },
  link: { marginVertical: 4, alignSelf: 'center' },
});
