/*
 * Shows the user name and password fields, the login button and the link for a forgotten password,
 * and runs the login itself. Inputs, progress and the last failure are local state, so a failure
 * of some other account call in the store never appears here. A press on the button only marks an
 * attempt as waiting; an effect starts it once the store reports no running call. The returned
 * failure becomes the text under the password field.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking, StyleSheet, Text, type TextInput, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { PressArea } from '@/ui/kit/PressArea';
import { TGButton } from '@/ui/kit/TGButton';
import { buttonTestID } from '@/ui/kit/testIds';
import type { AccountFailure } from '../accountFailure';
import { checkUser } from '../checkUser';
import { getLoginFailureText } from '../loginFailureText';
import { FormField } from './FormField';
import { useFormLook } from './useFormLook';

const log = applog.extend('Login');

function ForgotButton() {
  // Without a configured address there is nothing to open, so the link is left out altogether.
  const url = useConfig('passwordResetUrl');
  const { link } = useFormLook();
  if (!url) return null;
  // A rejected promise from openURL ends in the log; the form itself stays as it was.
  const open = () => Linking.openURL(url).catch((error: unknown) => log.error(`page not opened: ${error}`));
  return (
    <PressArea accessibilityRole="link" onPress={open} style={styles.forgot} {...buttonTestID('login_forgot')}>
      <Text style={[styles.forgotText, { color: link }]}>{locale('login.forgot')}</Text>
    </PressArea>
  );
}

/** User name and password of a subscriber. */
export function LoginForm() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isLoading = useAppSelector(({ loginReducer }) => loginReducer.isLoading);
  // Read once for the first render, without a subscription, so a later change of the name in the
  // store can't overwrite what is being typed.
  const [username, setUsername] = useState(() => store.getState().loginReducer.username);
  const [password, setPassword] = useState('');
  const [isShown, setIsShown] = useState(false);
  const [isIncomplete, setIsIncomplete] = useState(false);
  // Runs from undefined to 'waits' on a press, to 'runs' when the request starts, and back to
  // undefined when it has ended.
  const [attempt, setAttempt] = useState<'waits' | 'runs'>();
  const [failure, setFailure] = useState<AccountFailure>();
  const nameField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  // A name of blanks only counts as missing, which fits the trimmed name that is sent. The
  // password is neither trimmed here nor there.
  const isNameMissing = username.trim() === '';

  // As an effect event it reads the latest name and password without making them dependencies of
  // the effect below.
  const logIn = useEffectEvent(async () => {
    // Comes before the dispatch: when isLoading changes during the call, the effect finds 'runs'
    // and starts no second login.
    setAttempt('runs');
    setFailure(await dispatch(checkUser(username.trim(), password)));
    setAttempt(undefined);
  });
  // A call in the background, such as the renewal of a session, ends first.
  useEffect(() => {
    if (attempt === 'waits' && !isLoading) void logIn();
  }, [attempt, isLoading]);

  const submit = () => {
    if (attempt) return;
    const isMissing = isNameMissing || password === '';
    setIsIncomplete(isMissing);
    // With both fields empty the name gets the focus, since it comes first.
    if (isMissing) (isNameMissing ? nameField : passwordField).current?.focus();
    else {
      setFailure(undefined);
      setAttempt('waits');
    }
  };
  // Each field tests its current value as well. After a press with both empty, only the name
  // complains; once a name is typed, the hint moves to the password.
  const checkInput = isIncomplete ? locale('login.checkInput') : undefined;
  const problem = failure && getLoginFailureText(failure);
  return (
    <View>
      <FormField
        ref={nameField}
        label={locale('login.username')}
        testId="login_username"
        value={username}
        onChangeText={setUsername}
        error={isNameMissing ? checkInput : undefined}
        inputMode="email"
        autoComplete="username"
        textContentType="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        action={
          username
            ? {
                text: locale('shell.clear'),
                testId: 'login_clear',
                onPress: () => {
                  // An empty name also removes this button, so the focus goes back to the field.
                  setUsername('');
                  nameField.current?.focus();
                },
              }
            : undefined
        }
      />
      <FormField
        ref={passwordField}
        label={locale('login.password')}
        testId="login_password"
        value={password}
        onChangeText={setPassword}
        error={isNameMissing || password !== '' ? problem : (checkInput ?? problem)}
        secureTextEntry={!isShown}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={submit}
        action={{
          text: locale(isShown ? 'shell.hidePassword' : 'shell.showPassword'),
          testId: 'login_toggle_password',
          onPress: () => setIsShown(!isShown),
        }}
      />
      <TGButton
        text={locale('login.login')}
        height={50}
        fontSize={18}
        showActivity={isLoading}
        activityColor="#fff"
        testId="login"
        onPress={submit}
      />
      <ForgotButton />
    </View>
  );
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'center', marginTop: 12, padding: 12 },
  forgotText: { fontSize: 16, textDecorationLine: 'underline' },
});
