/*
 * Checks which addresses count as videos, which player they lead to, and that the page around a
 * player escapes its address.
 */
import { embedPage, vimeoPlayer, youtubePlayer } from './embedPage';

const embed = 'https://www.youtube.com/embed/';

// The rows with `undefined` cover plain http, an empty id and a video address inside another one's
// query, which the anchor at the start of the patterns turns away.
it.each([
  ['https://www.youtube.com/watch?v=abc', `${embed}abc`],
  ['https://youtube.com/watch?v=abc&t=3', `${embed}abc&t=3`],
  ['https://youtu.be/abc', `${embed}abc`],
  ['http://www.youtube.com/watch?v=abc', undefined],
  ['https://www.youtube.com/watch?v=', undefined],
  ['https://example.org/?u=https://youtu.be/abc', undefined],
])('finds the player of %s', (address, player) => expect(youtubePlayer(address)).toBe(player));

it.each([
  ['https://vimeo.com/12/ab?c=d', 'https://player.vimeo.com/video/12/ab?c=d'],
  ['https://www.vimeo.com/12', 'https://player.vimeo.com/video/12'],
  ['https://vimeo.com/', undefined],
])('finds the player of %s', (address, player) => expect(vimeoPlayer(address)).toBe(player));

// Whatever follows the host becomes the id, quotes included; unescaped, the first quote would end
// the `src` attribute.
it('keeps an address inside its quotes', () => {
  const page = embedPage(youtubePlayer('https://youtu.be/a"><script>alert(1)</script>&b') ?? '');
  expect(page).toContain('src="https://www.youtube.com/embed/a&quot;&gt;&lt;script&gt;alert(1)&lt;/script&gt;&amp;b"');
});
