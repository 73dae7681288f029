/*
 * Renders a screen that throws inside the boundary and a text outside it, then mends the screen
 * and presses the button.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { locale } from '@/foundation/texts/locale';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { ErrorBoundary } from './ErrorBoundary';
import { reportError } from './reportError';

jest.mock('./reportError', () => ({ reportError: jest.fn(() => ({ type: 'reported' })) }));

const problem = new Error('broken');
let isBroken = true;

function Screen() {
  if (isBroken) throw problem;
  return <Text>Inhalt</Text>;
}

it('keeps a broken screen from the others, reports it and lets the reader go on', () => {
  // React writes caught errors to the console too, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store } = configureStore({ keyValueStore, secureStorage });
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Screen />
      </ErrorBoundary>
      <Text>Leiste</Text>
    </Provider>,
  );
  expect(screen.getByText('Leiste')).toBeTruthy();
  expect(reportError).toHaveBeenCalledWith(problem);

  // This has to come before the press, which renders Screen again at once; still broken, it would
  // only bring the notice back.
  isBroken = false;
  fireEvent.click(screen.getByText(locale('shell.error.continue')));
  expect(screen.getByText('Inhalt')).toBeTruthy();
});
