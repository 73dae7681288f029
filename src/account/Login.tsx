/*
 * Shows the login form, or the account with its logout button when a subscriber is logged in. The
 * store decides between the two; the component only remembers whether the form has been on show,
 * so that a reader who has just come in gets a success message.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TGButton } from '@/ui/kit/TGButton';
import { FormMessage } from './components/FormMessage';
import { LoginForm } from './components/LoginForm';
import { useFormLook } from './components/useFormLook';
import { doLogout } from './doLogout';
import { useIsSubscriber } from './loggedIn';

function Account({ isNew }: { isNew: boolean }) {
  const dispatch = useAppDispatch();
  // An empty username falls through to the one in the user data; with neither, the block with the
  // name is left out.
  const name = useAppSelector(({ loginReducer }) => loginReducer.username || loginReducer.userData?.username);
  const { label, value, success } = useFormLook();
  return (
    <View style={styles.account}>
      {name ? (
        <View>
          <Text style={value}>{locale('login.username')}</Text>
          <Text style={[label, styles.name]}>{name}</Text>
        </View>
      ) : null}
      {isNew ? <FormMessage text={locale('globalPurchase.success')} color={success} /> : null}
      <TGButton
        text={locale('login.logout')}
        height={50}
        fontSize={18}
        testId="logout"
        onPress={() => void dispatch(doLogout())}
      />
    </View>
  );
}

/** Where subscribers log in and out. */
export function Login() {
  const isSubscriber = useIsSubscriber();
  const [hasShownForm, setHasShownForm] = useState(!isSubscriber);
  // Setting state while rendering makes React render again at once, and the condition is false by
  // then. A reader who was already logged in at the start sees no success message until they have
  // logged out and in again.
  if (!isSubscriber && !hasShownForm) setHasShownForm(true);
  const { label } = useFormLook();
  return (
    <View style={styles.login}>
      <Text role="heading" style={[label, styles.title]}>
        {locale('login.subscriberTitle')}
      </Text>
      {isSubscriber ? <Account isNew={hasShownForm} /> : <LoginForm />}
    </View>
  );
}

const styles = StyleSheet.create({
  login: { width: '100%', maxWidth: 440, alignSelf: 'center' },
  title: { fontSize: 24, lineHeight: 30, fontWeight: 'bold', marginBottom: 24 },
  account: { gap: 20 },
  name: { fontSize: 20, marginTop: 2 },
});
