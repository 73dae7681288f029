/*
 * Drives the login through a small navigation app with a real store, while HTTP, alerts and the
 * other platform modules are mocked. The cases cover the form, the way on to a wanted edition and
 * the return from a sign-on page. Most steps are checked by the names on the navigation stack, by
 * the text of an alert or by the recorded requests.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { GotoRoute } from '@/foundation/records/account';
import { builtInTranslations, locale, setI18nConfig } from '@/foundation/texts/locale';
import type { AppNavigation, RootStackParams } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { sendHttpRequest } from '@/platform/http';
import type { HttpRequest } from '@/platform/http/types';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setIsLoggedIn, setNoAuthData } from '@/store/slices/loginReducer';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { setAppID } from '@/store/slices/settingsReducer';
import { checkPurchase } from './checkPurchase';
import { checkUser } from './checkUser';
import { handleAccessDenied } from './handleAccessDenied';
import { LoginScreen } from './LoginScreen';
import { loginByCode } from './loginByCode';
import { receiveSignOn } from './signOn';
import { useSignOnReturn } from './useSignOnReturn';

jest.mock('@/platform/http');
// Resolves at once, as if the reader had closed the alert immediately, so handleAccessDenied can
// show the next one.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 0) }));
jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage/testing'));
jest.mock('@/platform/randomBytes', () => jest.requireActual('@/platform/randomBytes/testing'));
jest.mock('@/platform/digests', () => jest.requireActual('@/platform/digests/testing'));
jest.mock('@/platform/documents', () => ({ documents: { root: '/documents/', toUrl: (address: string) => address } }));

/**
 * Reads find nothing and writes are dropped, so each app starts without a stored session.
 */
const storage = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };
const Stack = createNativeStackNavigator<RootStackParams>();

const requests: HttpRequest[] = [];
/**
 * When set, it answers every request except the one for purchases, until the next test resets it.
 */
let refusal: object | undefined;
const answer = (value: object) => ({ status: 200, statusText: '', headers: {}, text: JSON.stringify(value) });

// Refused logins are logged on purpose here, which would otherwise fill the test output.
beforeAll(() => {
  for (const level of ['info', 'warn', 'error', 'debug'] as const)
    jest.spyOn(console, level).mockImplementation(() => {});
  setI18nConfig(builtInTranslations);
});
beforeEach(() => {
  // Emptied in place, because the array is a constant shared by all tests.
  requests.length = 0;
  refusal = undefined;
  jest.mocked(showAlert).mockClear();
  jest.mocked(sendHttpRequest).mockImplementation(async (request) => {
    requests.push(request);
    // Whoever logs in is granted 'hafen' alone. That is edition '1' in openApp; edition '2' is
    // 'berg' and stays closed.
    if (request.url.endsWith('/purchases')) return answer({ purchases: [{ edition: 'hafen' }], user: {} });
    return answer(refusal ?? { access_token: 'T' });
  });
});

/**
 * The route that a tile would open. The edition is given by its name, '1' or '2', and not by its
 * authname.
 */
const issueOf = (name: string): GotoRoute => ({
  name: 'PDFViewScreen',
  params: { edition: name, pubday: '2026-05-14' },
});

/**
 * Stays mounted at the bottom of the stack, so the return from a sign-on is handled even after the
 * login screen has been replaced.
 */
function Home({ navigation }: { navigation: AppNavigation }) {
  useSignOnReturn(navigation);
  return null;
}

/** An app of three screens that starts at home. */
function openApp(sso?: object) {
  // A fresh store for each app, so no login state passes from one test to the next.
  const { store } = configureStore({ keyValueStore: storage, secureStorage: storage });
  const globalPurchase = {
    servername: 'https://a.example',
    login: '/login',
    purchases: '/purchases',
    loginWithCode: '/code',
  };
  // Without sso the login screen shows the form; with it, the reader is led to the sign-on page.
  store.dispatch(setConfig({ globalPurchase, sso, epaper: { interface: 'hugo' } }));
  const editions = [
    { name: '1', authname: 'hafen', title: 'Hafen' },
    { name: '2', authname: 'berg', title: 'Berg' },
  ];
  store.dispatch(setPaperConfig([{ name: 'p', Editions: editions }]));
  store.dispatch(setAppID('id'));
  const navigation = createNavigationContainerRef<RootStackParams>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="MainNavigator">{({ navigation: own }) => <Home navigation={own} />}</Stack.Screen>
          <Stack.Screen name="LoginScreen">
            {({ navigation: own, route }) => (
              <LoginScreen navigation={own} route={{ ...route, params: route.params }} />
            )}
          </Stack.Screen>
          <Stack.Screen name="PDFViewScreen">{() => null}</Stack.Screen>
          <Stack.Screen name="WebViewScreen">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Of the two dispatches, the second has to find the login screen or an open alert and do
  // nothing. The expected stacks and alert counts would show a duplicate.
  const press = (goto: GotoRoute) =>
    act(async () => {
      // A tile repeats a denied press at once.
      void store.dispatch(handleAccessDenied(navigation.current as AppNavigation, goto));
      void store.dispatch(handleAccessDenied(navigation.current as AppNavigation, goto));
    });
  const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);
  return { store, navigation, press, routes };
}

/**
 * Restricted to input elements, so that nothing else with the same label can match.
 */
const field = (key: string) => screen.getByLabelText(locale(`login.${key}`), { selector: 'input' });
const submit = async (username: string, password: string) => {
  fireEvent.change(field('username'), { target: { value: username } });
  fireEvent.change(field('password'), { target: { value: password } });
  // The async act lets the effect that starts the login and the mocked answers finish before the
  // test goes on.
  await act(async () => fireEvent.click(screen.getByRole('button', { name: locale('login.login') })));
};

it('asks for what is missing and says why a login was refused', async () => {
  const { press, routes } = openApp();
  await press(issueOf('1'));
  expect(routes()).toEqual(['MainNavigator', 'LoginScreen']);
  // Only the password is missing, so it gets both the hint and the focus, and nothing is sent.
  await submit('wiebke', '');
  expect(screen.getByRole('alert').textContent).toBe(locale('login.checkInput'));
  expect(document.activeElement).toBe(field('password'));
  expect(requests).toEqual([]);

  refusal = { error_code: '820' };
  // Two submissions in a row: the attempt that is already under way has to swallow the second,
  // which leaves one request.
  await act(async () => {
    void submit('wiebke', 'pw');
    void submit('wiebke', 'pw');
  });
  expect(requests).toHaveLength(1);
  expect(screen.getByRole('alert').textContent).toBe(locale('globalPurchase.820'));
  // For this code the form is expected to show the message the server sent along.
  refusal = { error_code: '4711', message: 'Der Server macht Pause.' };
  await submit('wiebke', 'pw');
  expect(screen.getByRole('alert').textContent).toBe('Der Server macht Pause.');
});

it('shows no failure but its own, and logs in once a call in the background has ended', async () => {
  const { store, press, routes } = openApp();
  refusal = { error_code: '900' };
  // Fails outside the form before the login screen is open. The form must not show that failure as
  // its own.
  await store.dispatch(checkUser('wiebke', 'pw'));
  await press(issueOf('1'));
  expect(screen.queryByRole('alert')).toBeNull();

  let answerLate = () => {};
  // Holds back the next request alone until answerLate is called; later requests go to the usual
  // mock again. The held one isn't recorded in requests.
  jest.mocked(sendHttpRequest).mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => {
      answerLate = resolve;
    });
    return answer({ error_code: '900' });
  });
  // Takes the held answer, so it has to start before the form is submitted.
  const background = store.dispatch(checkPurchase('T'));
  refusal = undefined;
  await submit('wiebke', 'pw');
  // The submitted login is still waiting for the background call, hence the unchanged stack.
  expect(routes()).toEqual(['MainNavigator', 'LoginScreen']);
  await act(async () => {
    // Even though the released answer is an error, its end lets the waiting login start and lead
    // on to the edition.
    answerLate();
    await background;
  });
  expect(routes()).toEqual(['MainNavigator', 'PDFViewScreen']);
});

it('leads on to the wanted edition, or says that the account does not open it', async () => {
  const { press, routes } = openApp();
  await press(issueOf('1'));
  await submit('wiebke', 'pw');
  expect(routes()).toEqual(['MainNavigator', 'PDFViewScreen']);
  // Now a subscriber without the right to 'berg': the stack stays as it is and the reason comes as
  // an alert.
  await press(issueOf('2'));
  expect(routes()).toEqual(['MainNavigator', 'PDFViewScreen']);
  const text = locale('globalPurchase.gp_no_access_rights').replace('%EDITION%', 'Berg');
  // Compares the whole list of calls, so the repeated press must not have raised a second alert.
  expect(jest.mocked(showAlert).mock.calls).toEqual([[expect.any(String), text]]);
});

describe('with a sign-on page', () => {
  const sso = { native: { login: 'https://sso.example/?c=<code_challenge>&s=<state>' } };

  // The columns are the edition, the stack after the sign-on and the number of alerts. Edition '1'
  // is granted and opens; edition '2' isn't, so the reader ends at home with one alert.
  it.each([
    ['1', ['MainNavigator', 'PDFViewScreen'], 0],
    ['2', ['MainNavigator'], 1],
  ])('returns from it towards edition %s', async (edition, expected, alerts) => {
    const { store, navigation, press, routes } = openApp(sso);
    await press(issueOf(edition));
    // The sign-on page has replaced the login screen, so going back would not end on it.
    expect(routes()).toEqual(['MainNavigator', 'WebViewScreen']);
    const params = navigation.getCurrentRoute()?.params;
    const query = new URL(params && 'url' in params ? String(params.url) : '').searchParams;
    // 32 bytes in unpadded base64 take 43 characters, since 256 / 6 is rounded up.
    expect(query.get('c')).toMatch(/^[\w-]{43}$/);
    // The state is taken from the address that was opened, as the returning page would send it
    // back. Receiving the code alone doesn't move the screens yet.
    await act(async () => void (await store.dispatch(receiveSignOn('C', query.get('s') ?? ''))));
    expect(routes()).toEqual(['MainNavigator', 'WebViewScreen']);
    await act(() => store.dispatch(loginByCode()));
    // The exchange must be the first request of all, as opening the page and receiving the code
    // send none.
    expect(JSON.parse(requests[0]?.body ?? '')).toMatchObject({ code: 'C', code_verifier: 'idid' });
    expect(routes()).toEqual(expected);
    expect(showAlert).toHaveBeenCalledTimes(alerts);
    // The wanted route is used up, so a later login can't lead there again.
    expect(store.getState().loginReducer.nextScreen).toBeUndefined();
  });

  it('says why it failed, also to somebody who reads through the shared account', async () => {
    const { store, navigation, press, routes } = openApp(sso);
    store.dispatch(setNoAuthData({ success: true, noauth: true, abono: 'gast' }));
    // Logged in without a user name while noauth is true makes this an anonymous session. The
    // press therefore leads to the login and not to the alert for subscribers.
    store.dispatch(setIsLoggedIn(true));
    await press(issueOf('2'));
    const params = navigation.getCurrentRoute()?.params;
    const query = new URL(params && 'url' in params ? String(params.url) : '').searchParams;
    await act(async () => void (await store.dispatch(receiveSignOn('C', query.get('s') ?? ''))));
    // Set only now, so that it meets the exchange of the code.
    refusal = { error_code: '820' };
    await act(() => store.dispatch(loginByCode()));
    // The sign-on page is closed on failure too, and the alert gives the reason of the failed
    // exchange rather than missing rights.
    expect(routes()).toEqual(['MainNavigator']);
    expect(jest.mocked(showAlert).mock.calls).toEqual([[expect.any(String), locale('globalPurchase.820')]]);
  });
});
