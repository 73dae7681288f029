/*
 * Builds one share page from a small layout and compares its paragraphs and story markup down to
 * the exact inline styles.
 */
import { buildShareHtml } from './shareHtml';

const config = {
  elementSettings: ['title', 'teaser', 'story'].map((name) => ({ name, map: name })),
  dateFormat: 'D.M.YYYY',
  layout: {
    elements: [
      { name: 'default', color: { light: '#111', dark: '#eee' } },
      { name: 'title', fontWeight: 'bold', fontSizeFactor: 1.4 },
      { name: 'subtitle' },
      { name: 'pubday' },
      { name: 'kicker', fontStyle: 'italic' },
    ],
  },
} as const;

test('an article as a page has its parts in their look', () => {
  // The layout has an element for `kicker` but none for `x`, so the first class becomes a style
  // and the second stays. The video must vanish for the neighbouring tags to meet as expected
  // below.
  const story =
    '<p class="contextmenu">a</p><youtubevideo><iframe></iframe></youtubevideo><i class="contextmenu kicker">b</i><b class="contextmenu x">c</b>';
  const html = buildShareHtml({
    article: { uuid: '1', pubday: '2027-01-15', title: 'Tor &amp; Tür', story },
    config: JSON.parse(JSON.stringify(config)),
    pubDateFormat: 'D.M.YYYY, HH:mm',
    image: { url: 'data:image/jpg;base64,x', subtitle: 'Bild' },
  });
  expect(html).toContain('src="data:image/jpg;base64,x"/></div><p style="">Bild</p>');
  // `pubday` has no look in the layout, hence the empty style. The day follows `dateFormat`,
  // without the hours of `pubDateFormat`.
  expect(html).toContain('<p style="">15.1.2027</p>');
  expect(html).toContain('<p style="font-weight:bold;font-size:1.4em;">Tor &amp; Tür</p>');
  expect(html).toContain(
    '<p style="color:#111;">a</p><i style="font-style:italic;">b</i><b class="contextmenu x">c</b>',
  );
  expect(html).not.toContain('customer logo');
});
