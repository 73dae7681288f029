/*
 * Draws one page of the welcome from its configuration and carries out the action behind its
 * buttons. A press goes through `handleNext`, which may ask for a permission, store the chosen
 * editions or open a dialog before the page is left. Most ways on run through `advance` and its
 * timer; a finished dialog calls `onNext` directly. Which page follows is decided by the parent,
 * which gets only the jump target. The timer and the mark for a running request are refs, so
 * changing them draws nothing.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsSubscriber } from '@/account/loggedIn';
import { selectMessagesConfig } from '@/config/accessors/messagesConfig';
import type {
  OnboardingButton as ButtonConfig,
  Onboarding,
  OnboardingAction,
  OnboardingPage as PageConfig,
} from '@/config/formats/messages/onboarding';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFile } from '@/foundation/paths';
import { locale } from '@/foundation/texts/locale';
import { initNotification } from '@/notifications/initNotification';
import { requestUserPermission } from '@/notifications/requestPermission';
import { selectPushServices } from '@/notifications/selectPushServices';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/picture';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { setMainName } from '@/store/sharedActions';
import { setFavoriteEditionList } from '@/store/slices/favEditionListReducer';
import { setStartTabItem } from '@/store/slices/settingsReducer';
import { canBeAnswered } from '@/tracking/consent/consentChoices';
import { initTracking } from '@/tracking/initTracking';
import { TGPageControl } from '@/ui/kit/TGPageControl';
import { imageFits } from '@/ui/look/imageFits';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useStoredPicture } from '@/ui/look/useStaticPicture';
import { StyledIcon } from '../StyledIcon';
import { useElementStyles } from '../useElementStyles';
import { ConsentDialog } from './ConsentDialog';
import { EditionPicker } from './EditionPicker';
import { LoginDialog } from './LoginDialog';
import { OnboardingButton } from './OnboardingButton';
import { OnboardingText } from './OnboardingText';
import { useEditionChoice } from './useEditionChoice';

const log = applog.extend('Onboarding');

/** Trackers need a moment before the next page reports itself. */
const TRACKING_PAUSE = 200;

type Props = {
  pages: PageConfig[];
  /** Place in the list. */
  index: number;
  pageControl: Onboarding['pageControl'];
  /** Goes on from this page. */
  onNext: (jumpToIndex: number | undefined) => void;
};

/** The picture behind a page, with the colours that make texts on it readable. */
function Background({ page }: { page: PageConfig }) {
  // A picture may have one name for both orientations or one for each. At 844 by 390 the landscape
  // name is taken; a square window counts as portrait.
  const { width, height } = useWindowDimensions();
  const { name, resizeMode = 'cover', gradient } = page.imageBackground ?? {};
  const address = useStoredPicture(
    buildLocalStaticFile(typeof name === 'string' ? name : name?.[width > height ? 'landscape' : 'portrait']),
  );
  // The gradient comes second so that it lies over the picture. It needs at least two colours;
  // with fewer it is left out.
  return (
    <>
      {address ? (
        <Picture
          source={address}
          style={StyleSheet.absoluteFill}
          contentFit={imageFits[resizeMode]}
          contentPosition="top center"
          accessibilityLabel=""
        />
      ) : null}
      {Array.isArray(gradient) && gradient.length > 1 ? <LinearGradient colors={gradient} /> : null}
    </>
  );
}

/** One page of the welcome, with the question that it asks. */
export function OnboardingPage({ pages, index, pageControl, onNext }: Props) {
  // The cast holds because the parent takes `index` from mapping this same list.
  const page = pages[index] as PageConfig;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const look = useElementStyles();
  const insets = useSafeAreaInsets();
  const isSubscriber = useIsSubscriber();
  const picker = page.info?.content;
  // Called on pages without a picker too, since a hook can't be conditional; the choice then goes
  // undrawn.
  const choice = useEditionChoice(picker?.multiSelection === true);
  const [dialog, setDialog] = useState<'consent' | 'login'>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A ref takes effect at once, while a state would let a second press through before the next
  // render.
  const isAsking = useRef(false);
  // Read from the store without subscribing: a later change shows up only when something else
  // renders the page.
  const startupRequest = selectMessagesConfig(store.getState())?.startupRequest;

  // A page that is gone must not turn the welcome any further.
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Of several quick presses only the last one counts. */
  const advance = (jumpToIndex: number | undefined, delay = 0) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onNext(jumpToIndex), delay);
  };

  // Leads on whatever the outcome: a refusal only skips `initNotification`, and an error is logged
  // and swallowed. So the line that clears `isAsking` is reached in each case, and the button
  // works again.
  const askForPush = async () => {
    isAsking.current = true;
    const services = selectPushServices(store.getState());
    try {
      if (await requestUserPermission(services, dispatch)) dispatch(initNotification(services));
    } catch (error) {
      log.warn(`push messages: ${error}`);
    }
    isAsking.current = false;
  };

  // Tells whether the page may be left. With nothing chosen that is so only if there was nothing
  // to choose from. Otherwise the whole choice becomes the favourites and its first edition the
  // main one, so the order of `chosen` matters.
  const storeEditions = () => {
    const [first] = choice.chosen;
    if (!first) return choice.editions.length === 0;
    batch(() => {
      dispatch(setFavoriteEditionList(choice.chosen));
      dispatch(setMainName(first));
    });
    return true;
  };

  const handleNext = async (action: OnboardingAction | undefined, jumpToIndex: number | undefined) => {
    // Stands before the switch, so the start tab is set even if the step then opens a dialog or
    // ends in the alert.
    if (page.navigateTo) dispatch(setStartTabItem(page.navigateTo));
    switch (action) {
      case 'askTrackingPermission':
        // Not awaited: the page moves on after the fixed pause, whether or not the trackers are
        // ready.
        void dispatch(initTracking());
        return advance(jumpToIndex, TRACKING_PAUSE);
      case 'askConsent':
        // A question that is disabled or can't be answered is passed over, as its dialog would
        // hold the reader up.
        if (startupRequest?.enabled === true && canBeAnswered(startupRequest)) return setDialog('consent');
        return advance(jumpToIndex);
      case 'askNotification':
        // Presses during a running request are dropped, so the system is asked once and the page
        // advances once.
        if (isAsking.current) return;
        await askForPush();
        return advance(jumpToIndex);
      case 'askSectionlist':
        if (storeEditions()) return advance(jumpToIndex);
        // The page stays, and the reader can choose and press again.
        return void showAlert(locale('editionlist.title'), locale('editionlist.selectedition'));
      case 'connectAsSubscriber':
        // Here the dialog's `onLoggedIn` moves on later; closing it without a login leaves the
        // reader on this page.
        return isSubscriber ? advance(jumpToIndex) : setDialog('login');
      default:
        return advance(jumpToIndex);
    }
  };
  // What a button leaves open comes from the page. The jump uses `||`, so a button's 0 counts as
  // unset as well.
  const press = (button: ButtonConfig | undefined) => () =>
    void handleNext(button?.action ?? page.action, button?.jumpToIndex || page.jumpToIndex);
  const closeAndGoOn = () => {
    setDialog(undefined);
    onNext(page.jumpToIndex);
  };

  // `info` is either a text or the holder of a picker. Once it has `content`, the text is not
  // drawn, and the picker appears only in the mode `sectionlist`.
  const { icon, title, info, nextButton, functionButton, selectButtons = [] } = page;
  return (
    <View style={[styles.page, { backgroundColor: look.background(page) }]}>
      <Background page={page} />
      <ScrollView
        style={styles.page}
        contentContainerStyle={[
          styles.content,
          {
            paddingTop: insets.top,
            paddingBottom: insets.bottom,
            paddingLeft: insets.left,
            paddingRight: insets.right,
          },
        ]}
      >
        <StyledIcon icon={icon} size={32} style={{ alignSelf: icon?.alignSelf ?? 'center' }} />
        <OnboardingText element={title} isTitle />
        {picker ? null : <OnboardingText element={info} />}
        {picker?.mode === 'sectionlist' ? <EditionPicker config={picker} choice={choice} /> : null}
        {selectButtons.map((button, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place
          <OnboardingButton key={place} button={button} onPress={press(button)} />
        ))}
        <OnboardingButton button={functionButton} onPress={press(functionButton)} />
        <OnboardingButton button={nextButton} onPress={press(nextButton)} />
        {pageControl ? <TGPageControl pages={pages} conf={{ ...pageControl, curpage: index }} index={index} /> : null}
      </ScrollView>
      {dialog === 'consent' && startupRequest ? (
        <ConsentDialog startupRequest={startupRequest} onClose={closeAndGoOn} />
      ) : null}
      {dialog === 'login' ? (
        <LoginDialog
          closeIcon={functionButton?.closeIcon}
          onLoggedIn={closeAndGoOn}
          onClose={() => setDialog(undefined)}
        />
      ) : null}
    </View>
  );
}

/**
 * `flexGrow` with `flex-end` puts short content at the bottom of the page, while longer content
 * grows and scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center' },
});
