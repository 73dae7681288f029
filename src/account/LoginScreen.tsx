/*
 * Offers the sign-on page where one is configured and the app's own login form otherwise, then
 * leads the reader on after a login. The screen only draws; useWayOn watches the login state and
 * navigates once a login is new, the check of the grants is over if the target waits for it, and
 * the target may be opened. A reader without access to the target stays and is told why.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { headerGoBack } from '@/navigation/headerGoBack';
import { removeSpecificScreens } from '@/navigation/removeSpecificScreens';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setRedirectUrl } from '@/store/slices/session';
import { AboveKeyboard } from '@/ui/kit/AboveKeyboard';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { FormMessage } from './components/FormMessage';
import { SignOnStart } from './components/SignOnStart';
import { useFormLook } from './components/useFormLook';
import { Login } from './Login';
import { useIsSubscriber } from './loggedIn';
import { getNoAccessText, mayOpenRoute } from './routeAccess';

/** Leaves the screen once the reader is in: on to where they wanted to go, else back. */
function useWayOn({ navigation, route }: ScreenProps<'LoginScreen'>, isSubscriber: boolean): void {
  const dispatch = useAppDispatch();
  const { goto, redirectUrl } = route.params ?? {};
  const isChecking = useAppSelector(({ loginReducer }) => loginReducer.checkPurchaseLoading === true);
  // Without a target there is nothing to be refused, so going back is allowed.
  const mayOpen = useAppSelector((state) => !goto || mayOpenRoute(state, goto));
  const isWaiting = goto?.doWait === true && isChecking;
  const wasSubscriber = useRef(isSubscriber);

  // As an effect event it reads the latest route params and navigation without being a dependency,
  // so new objects there do not run the effect again.
  const leave = useEffectEvent(() => {
    if (redirectUrl) dispatch(setRedirectUrl(redirectUrl));
    if (goto) removeSpecificScreens({ navigation, screensToRemove: [route.name], goto });
    else headerGoBack(navigation);
  });
  useEffect(() => {
    // Returning before the ref is updated keeps the login new: when the check ends, the effect
    // runs again and still sees the change.
    if (isWaiting) return;
    const hasLoggedIn = isSubscriber && !wasSubscriber.current;
    // From here on the login is no longer new, so a later run with the same state does not
    // navigate a second time.
    wasSubscriber.current = isSubscriber;
    // Under another route name, as in a tab, the screen stays where it is after the login.
    if (hasLoggedIn && mayOpen && route.name === 'LoginScreen') leave();
  }, [isSubscriber, isWaiting, mayOpen, route.name]);
}

/** The login as a screen of its own and as a tab. */
export function LoginScreen({ navigation, route }: ScreenProps<'LoginScreen'>) {
  const { zarnlogin, goto, redirectUrl, mainTitle } = route.params ?? {};
  const signOn = useConfig('sso.native.login');
  const isSubscriber = useIsSubscriber();
  // Keeps the value of the first render. Someone who logs out on this screen therefore does not
  // have the sign-on open by itself.
  const [wasSubscriber] = useState(isSubscriber);
  const backgroundColor = useListingMainBgndColor();
  const { alarm } = useFormLook();
  // Only a subscriber gets this notice; anybody else sees the form or the sign-on first.
  const noAccess = useAppSelector((state) =>
    isSubscriber && goto && !mayOpenRoute(state, goto) ? getNoAccessText(state, goto) : undefined,
  );
  useWayOn({ navigation, route }, isSubscriber);

  // The param zarnlogin asks for the app's own form even where a sign-on is configured.
  if (signOn && zarnlogin !== true && !isSubscriber) {
    return (
      <View style={[styles.fill, { backgroundColor }]} {...screenTestID('login')}>
        <SignOnStart
          navigation={navigation}
          target={signOn}
          isReplaced={route.name === 'LoginScreen'}
          opensItself={!wasSubscriber}
          goto={goto}
          redirectUrl={redirectUrl}
          mainTitle={mainTitle}
        />
      </View>
    );
  }
  return (
    <AboveKeyboard>
      <ScrollView
        style={{ backgroundColor }}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        {...screenTestID('login')}
      >
        <Login />
        {noAccess ? (
          <View style={styles.notice}>
            <FormMessage text={noAccess} color={alarm} />
          </View>
        ) : null}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, padding: 24, paddingBottom: 48 },
  notice: { width: '100%', maxWidth: 440, alignSelf: 'center' },
});
