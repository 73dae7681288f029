import { act, render } from '@testing-library/react';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from './types';

const show = (props: WebViewProps) => render(<WebView {...props} />).container.querySelector('iframe');
const grants = (frame: HTMLIFrameElement | null) => ({
  scripts: frame?.getAttribute('sandbox')?.includes('allow-scripts'),
  origin: frame?.getAttribute('sandbox')?.includes('allow-same-origin'),
});

it.each([
  ['a page from outside', { uri: 'https://example.org/' }, { scripts: true, origin: true }],
  ['a stored file', { uri: '/documents/static/page.html' }, { scripts: false, origin: true }],
  ['the app itself', { uri: 'http://localhost/' }, { scripts: false, origin: true }],
  ['a given document', { html: '<p>' }, { scripts: true, origin: false }],
])('never gives scripts the app’s own origin: %s', (_name, source, granted) => {
  expect(grants(show({ source }))).toEqual(granted);
});

it.each(['javascript:alert(1)', 'Java\tScript:alert(1)', 'data:text/html,x', 'http://['])('does not load %j', (uri) => {
  expect(show({ source: { uri } })?.getAttribute('src')).toBe('about:blank');
});

it('hears only its own frame, and asks before it follows a link', () => {
  const onMessage = jest.fn();
  const onShouldStartLoadWithRequest = jest.fn(({ url }: { url: string }) => url !== 'https://example.org/no');
  const { container } = render(
    <WebView
      source={{ html: '<p>' }}
      onMessage={onMessage}
      onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
    />,
  );
  const frame = () => container.querySelector('iframe');
  const tell = (data: unknown, source = frame()?.contentWindow) =>
    act(() => {
      window.dispatchEvent(new MessageEvent('message', { data, source }));
    });
  tell('from elsewhere', window);
  tell('hello');
  expect(onMessage.mock.calls.map(([event]) => event.nativeEvent.data)).toEqual(['hello']);

  tell({ frame: 'link', url: 'https://example.org/no' });
  expect(frame()?.getAttribute('src')).toBeNull();
  tell({ frame: 'link', url: 'javascript:alert(1)' });
  expect(frame()?.getAttribute('src')).toBeNull();
  tell({ frame: 'link', url: 'https://example.org/yes' });
  expect(frame()?.getAttribute('src')).toBe('https://example.org/yes');
});
