import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState } from 'react-native';
import { WebView } from '@/platform/webView';
import type { WebViewHandle } from './types';

const mockReload = jest.fn();
jest.mock('react-native-webview', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  let count = 0;
  const MockWebView = ({ ref, ...props }: { ref: unknown }) => {
    const [number] = useState(() => ++count);
    useImperativeHandle(ref, () => ({ reload: () => mockReload(number) }), [number]);
    return <View testID="native" {...props} number={number} />;
  };
  return { WebView: MockWebView };
});

const native = () => screen.getByTestId('native').props;

it('takes a link for one of the top frame, since Android asks for no other and doesn’t say so', () => {
  const onShouldStartLoadWithRequest = jest.fn(({ isTopFrame }: { isTopFrame: boolean }) => !isTopFrame);
  render(<WebView source={{ html: '<p>' }} onShouldStartLoadWithRequest={onShouldStartLoadWithRequest} />);
  expect(native().onShouldStartLoadWithRequest({ url: 'https://example.org/' })).toBe(false);
});

it('replaces a view whose process the system has ended, and doesn’t ask it to load again', async () => {
  Object.assign(AppState, { currentState: 'active' });
  const view = createRef<WebViewHandle>();
  const reload = () => view.current?.reload();
  render(<WebView ref={view} source={{ uri: 'https://example.org/' }} onRenderProcessGone={reload} />);
  const { number, onRenderProcessGone } = native();
  await act(async () => onRenderProcessGone({ nativeEvent: { didCrash: false } }));
  expect(mockReload).not.toHaveBeenCalled();
  expect(native().number).not.toBe(number);
  reload();
  expect(mockReload).toHaveBeenCalledWith(native().number);
});
