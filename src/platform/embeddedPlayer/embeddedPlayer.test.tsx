/*
 * Checks which address and which rights the frame gets for each kind of source. `show` renders the
 * player and reads `src` and `sandbox` from its frame. The first table expects a real player to
 * have scripts and an origin of its own; the second expects that other content never has both
 * together.
 */
import { render } from '@testing-library/react';
import { EmbeddedPlayer } from '@/platform/embeddedPlayer';
import type { PlayerSource } from './types';

const show = (source: PlayerSource) => {
  const frame = render(<EmbeddedPlayer source={source} />).container.querySelector('iframe');
  return { src: frame?.getAttribute('src'), sandbox: frame?.getAttribute('sandbox') ?? '' };
};
/**
 * The `&` matters: the page in the table writes it as `&amp;`, and the frame must get it back
 * decoded.
 */
const player = 'https://player.example/e/1?a=1&b=2';

it.each<[string, PlayerSource]>([
  ['an address', { uri: player }],
  [
    'a page',
    { html: `<body><div><iframe allowfullscreen src="${player.replace('&', '&amp;')}"></iframe></div></body>` },
  ],
  [
    'a page that waits for a script',
    { html: `<iframe style="display: none" data-src="${player}"></iframe><script />` },
  ],
])('gives the player its own origin: %s', (_name, source) => {
  const { src, sandbox } = show(source);
  expect(src).toBe(player);
  expect(sandbox).toContain('allow-scripts');
  expect(sandbox).toContain('allow-same-origin');
});

it.each<[string, PlayerSource]>([
  ['a page without a player', { html: '<script>steal()</script>' }],
  ['a player at the app’s own address', { html: '<iframe src="/index.html"></iframe>' }],
  ['a script for an address', { html: '<iframe src="javascript:steal()"></iframe>' }],
])('never gives scripts the app’s origin: %s', (_name, source) => {
  const { sandbox, src } = show(source);
  // With both rights, a script in a frame of the app's origin could reach the app itself. One of
  // them alone is allowed.
  expect(sandbox.includes('allow-scripts') && sandbox.includes('allow-same-origin')).toBe(false);
  expect(src ?? '').not.toContain('javascript');
});
