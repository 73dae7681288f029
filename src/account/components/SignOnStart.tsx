import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GotoRoute } from '@/foundation/records/account';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { TGButton } from '@/ui/kit/TGButton';
import { createSignOnUrl } from '../signOn';

type Props = {
  navigation: AppNavigation;
  /** The address of the publisher's sign-on page, or the name of a route. */
  target: string;
  /** The screen gives way, so that going back does not end on it. */
  isReplaced: boolean;
  opensItself: boolean;
  goto?: GotoRoute;
  redirectUrl?: string;
  mainTitle?: string;
};

/** Leads to the publisher's own login: once by itself, later by its button. */
export function SignOnStart(props: Props) {
  const { navigation, target, isReplaced, opensItself, goto, redirectUrl, mainTitle } = props;
  const dispatch = useAppDispatch();
  const isVisited = useRef(!opensItself);

  const open = useCallback(async () => {
    isVisited.current = true;
    const isPage = target.startsWith('http');
    const name = isPage ? 'WebViewScreen' : target;
    const params = isPage
      ? {
          url: await dispatch(createSignOnUrl(target, { goto, redirectUrl })),
          title: locale('global.login'),
          mainTitle,
        }
      : { goto, redirectUrl, mainTitle };
    if (isReplaced) navigation.dispatch(StackActions.replace(name, params));
    else openRoute(navigation, name, params);
  }, [dispatch, navigation, target, isReplaced, goto, redirectUrl, mainTitle]);

  useFocusEffect(
    useCallback(() => {
      // The focus also comes back from the sign-on page itself.
      if (isVisited.current) isVisited.current = false;
      else void open();
    }, [open]),
  );
  return (
    <View style={styles.centred}>
      <TGButton text={locale('global.login')} height={50} fontSize={18} minWidth={220} testId="login" onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
