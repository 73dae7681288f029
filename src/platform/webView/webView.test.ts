import { framedDocument, readFrameMessage } from './framedDocument';
import { isSafeWebAddress } from './isSafeWebAddress';

it.each([
  ['https://example.org/a?b=javascript:c', true],
  ['HTTP://example.org', true],
  ['/documents/a:b.html', true],
  ['page.html?x=1:2', true],
  ['file:///data/page.html', true],
  ['javascript:alert(1)', false],
  ['JavaScript:alert(1)', false],
  [' \u0001javascript:alert(1)', false],
  ['java\nscr\tipt:alert(1)', false],
  ['java\u200bscript\u00a0:alert(1)', false],
  ['\ufeffdata:text/html,<script>1</script>', false],
  ['blob:https://example.org/1', false],
  ['intent://x#Intent;end', false],
])('tells whether %j can be shown safely', (address, isSafe) => {
  expect(isSafeWebAddress(address)).toBe(isSafe);
});

it('keeps the document type first and injected scripts inside their element', () => {
  const html = framedDocument('<!doctype html><p>Text', {
    baseUrl: 'https://a.b/"c',
    injectedJavaScript: 'x = "</script>"',
  });
  expect(html).toMatch(/^<!doctype html><base href="https:\/\/a\.b\/&quot;c"><script>/);
  expect(html.match(/<\/script>/g)).toHaveLength(2);
  expect(framedDocument('<html><head lang="de"><title>', { javaScriptEnabled: false })).toBe(
    '<html><head lang="de"><base target="_blank"><title>',
  );
});

it('reads only messages of the known forms', () => {
  expect(readFrameMessage('text')).toEqual({ frame: 'message', data: 'text' });
  expect(readFrameMessage({ frame: 'link', url: 'https://a.b' })).toEqual({ frame: 'link', url: 'https://a.b' });
  expect(readFrameMessage({ frame: 'link', url: {} })).toBeUndefined();
  expect(readFrameMessage(null)).toBeUndefined();
});
