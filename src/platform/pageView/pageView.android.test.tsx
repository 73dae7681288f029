/*
 * Tests the Android page view from outside, through the props of the web view that it renders. The
 * mocked web view is a plain `View` that records injected scripts in `mockScripts`, and `tell`
 * plays the messages that the page inside would send.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { ZarnPDF } from '@/platform/pageView';
import type { ZarnPDFProps } from './types';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockScripts: string[] = [];
jest.mock('@expo/dom-webview', () => {
  // Required inside the factory, since it can't refer to the file's imports.
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  const WebView = ({ ref, ...props }: { ref: unknown }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript: (script: string) => mockScripts.push(script) }));
    return <View testID="expo" {...props} />;
  };
  return { WebView };
});
// It writes the values into a script where quotes break them, and too late.
jest.mock('react-native-webview', () => ({ WebView: 'TheOtherWebView' }));
jest.mock('react-native/Libraries/Core/Devtools/getDevServer', () => ({
  __esModule: true,
  default: () => ({ url: 'http://localhost/' }),
}));
jest.mock('@/platform/documents', () => ({ documents: { root: '/data/', toUrl: (address: string) => address } }));

const props: ZarnPDFProps = {
  style: { width: 400, height: 600 },
  source: ['/data/1.pdf'],
  pagenr: 1,
  pdfwidth: 720,
  pdfheight: 1020,
  containerWidth: 400,
  containerHeight: 600,
  boxes: [],
  maximumscale: 4,
  doubletapzoomscale: 2,
  renderscale: 1,
  scale: 1,
  isfocused: true,
  showboxes: false,
  showboxinfos: false,
  debug: false,
  toastclick: false,
};

const frame = () => screen.getByTestId('expo').props;
/**
 * The async `act` lets state changes that follow the message settle before the test goes on.
 */
const tell = (actionId: string, ...args: unknown[]) =>
  act(async () =>
    frame().onMessage({
      nativeEvent: { data: JSON.stringify({ type: '$$native_action', data: { uid: '1', actionId, args } }) },
    }),
  );

it('gives the frame what changed while it was loading, and hears only of the pages that it has now', async () => {
  const onReady = jest.fn();
  render(<ZarnPDF {...props} />);
  expect(frame().injectedJavaScriptObject.initialProps.props.source).toEqual(['/data/1.pdf']);
  screen.rerender(<ZarnPDF {...props} source={['/data/2.pdf']} onReady={onReady} />);
  // Empties the array in place, as the mock pushes to this very one.
  mockScripts.length = 0;
  await tell('greet');
  expect(mockScripts.join()).toContain('"source":["/data/2.pdf"]');
  // The last argument names the source that the report is about. One for the former source must
  // not reach `onReady`.
  await tell('tellReady', { onReady: true, pageNr: 1 }, ['/data/1.pdf']);
  expect(onReady).not.toHaveBeenCalled();
  await tell('tellReady', { onReady: true, pageNr: 1 }, ['/data/2.pdf']);
  expect(onReady).toHaveBeenCalledWith({ onReady: true, pageNr: 1 });
});

it('makes a new frame when the system has ended the process of the old one', async () => {
  Object.assign(AppState, { currentState: 'active' });
  render(<ZarnPDF {...props} />);
  screen.rerender(<ZarnPDF {...props} source={['/data/2.pdf']} />);
  // A frame keeps the props it was made with, so only a new frame can have the second source here.
  expect(frame().injectedJavaScriptObject.initialProps.props.source).toEqual(['/data/1.pdf']);
  await act(async () => frame().onRenderProcessGone({ nativeEvent: { didCrash: false } }));
  expect(frame().injectedJavaScriptObject.initialProps.props.source).toEqual(['/data/2.pdf']);
});
