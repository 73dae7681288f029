/** Outlines on a square of 24, drawn with a round pen. What a shape lists under `filled` is filled instead. */
export type Shape = string | { lines?: string; filled: string };

/**
 * Starts at the leftmost point and goes round in two half arcs, because a single arc that ends
 * where it starts draws nothing. `circle(12, 12, 9)` gives `M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18
 * 0z`. It opens with an absolute move and closes itself, so it can be joined to other outlines;
 * whatever follows must begin with its own `M`.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/**
 * `calendar-alt` appends its day marks to this string, which works because they start with an
 * absolute move.
 */
const calendar = 'M4 6h16v14H4zM4 10.5h16M8 3.5v4M16 3.5v4';
/**
 * The hands run from the top to the centre at 12,12 and on to 15.5,14, which reads as four
 * o'clock. `history` and `search-history` both show it.
 */
const clock = `${circle(12, 12, 8.5)}M12 7v5l3.5 2`;
/**
 * Drawn under three names, `cross`, `times` and `wait`, so a change here alters all three.
 */
const cross = 'M6 6l12 12M18 6L6 18';
/**
 * The ring of the icons that put a sign in a circle. It spans 3 to 21, and half the pen of 1.7 on
 * either side still stays inside the square of 24.
 */
const disc = circle(12, 12, 9);
/**
 * Closed with `z` because it is also used as a filled area. The filled variants stroke the same
 * outline too, so they come out exactly as large as the empty one and nothing jumps when the app
 * swaps them.
 */
const bookmark = 'M6.5 4h11v16L12 15.8 6.5 20z';
const picture = `M3.5 5h17v14h-17z${circle(8.5, 9.5, 1.5)}M4 17.5l5-4.5 3.5 3 3-2.5 4.5 4`;
/**
 * The head ends at 12 and the shoulders begin at 14.2; less the pen of 1.7, a gap of 0.5 remains
 * between them. Moving either closer makes them run together.
 */
const person = `${circle(12, 8, 4)}M4.5 20.5c.8-4.2 3.6-6.3 7.5-6.3s6.7 2.1 7.5 6.3`;
/**
 * Eight spokes around a ring of radius 3. They stop 3 units short of the ring, so they stay apart
 * from it at small sizes.
 */
const gear = `${circle(12, 12, 3)}M12 3v3M12 18v3M3 12h3M18 12h3M5.6 5.6l2.2 2.2M16.2 16.2l2.2 2.2M18.4 5.6l-2.2 2.2M7.8 16.2l-2.2 2.2`;
const cloud = 'M7 18.5a4 4 0 0 1-.4-8 5.8 5.8 0 0 1 11.1 1.3 3.4 3.4 0 0 1-.4 6.7z';
const cup =
  'M5 9h11v6.5a3.5 3.5 0 0 1-3.5 3.5h-4A3.5 3.5 0 0 1 5 15.5zM16 11h1.8a2.2 2.2 0 0 1 0 4.8H16M8 3.5c-1 1.2 1 1.8 0 3M12 3.5c-1 1.2 1 1.8 0 3';

/**
 * Each key is also a file name: the main configuration lists `icons/<name>.png` for every one, and
 * other settings refer to icons by these strings, which the compiler does not check. Renaming a
 * key therefore means finding its uses by hand. The `Record` type lets an unknown name pass as a
 * `Shape` although the value is undefined. Tiny strokes such as `h.2` or `v.2` are dots: the round
 * pen turns them into a spot about as wide as the line.
 */
export const shapes: Record<string, Shape> = {
  'arrow-down': 'M12 4.5v15M6 13.5l6 6 6-6',
  'arrow-left': 'M19.5 12h-15M10.5 6l-6 6 6 6',
  'arrow-right': 'M4.5 12h15M13.5 6l6 6-6 6',
  'arrow-up': 'M12 19.5v-15M6 10.5l6-6 6 6',
  backward: { filled: 'M12 6v12l-8-6zM20.5 6v12l-8-6z' },
  bars: 'M4 6.5h16M4 12h16M4 17.5h16',
  bell: 'M6 16.5V11a6 6 0 0 1 12 0v5.5l1.5 1.5h-15zM10.5 20.5h3',
  bookmark,
  'bookmark-filled': { lines: bookmark, filled: bookmark },
  bookmarkSet: { lines: bookmark, filled: bookmark },
  calendar,
  'calendar-alt': `${calendar}M8 14h2M14 14h2M8 17h2`,
  check: 'M4.5 12.5l5 5 10-11',
  'check-circle': `${disc}M8 12.3l2.8 2.8L16 9.5`,
  'chevron-down': 'M5 9l7 7 7-7',
  'chevron-left': 'M15 5l-7 7 7 7',
  'chevron-right': 'M9 5l7 7-7 7',
  'chevron-up': 'M5 15l7-7 7 7',
  circle: disc,
  cloud,
  cross,
  cup,
  device: 'M7 3h10v18H7zM11 18h2',
  'double-left': 'M12 5l-7 7 7 7M19 5l-7 7 7 7',
  'double-right': 'M5 5l7 7-7 7M12 5l7 7-7 7',
  download: 'M12 4v11M7 10.5l5 5 5-5M4.5 20h15',
  envelope: 'M3.5 6h17v12h-17zM4 7l8 6 8-6',
  eye: `M2.5 12C5 7.7 8.2 5.6 12 5.6s7 2.1 9.5 6.4c-2.5 4.3-5.7 6.4-9.5 6.4S5 16.3 2.5 12z${circle(12, 12, 2.8)}`,
  'eye-slash': `M2.5 12C5 7.7 8.2 5.6 12 5.6s7 2.1 9.5 6.4c-2.5 4.3-5.7 6.4-9.5 6.4S5 16.3 2.5 12zM4.5 19.5l15-15`,
  filter: 'M4 5.5h16l-6.2 7.2v6l-3.6-2v-4z',
  flag: 'M6 21V3.5M6 4.5c4-2 7 2 12 0v8.5c-5 2-8-2-12 0',
  forward: { filled: 'M3.5 6v12l8-6zM12 6v12l8-6z' },
  history: `${clock}`,
  home: 'M4 11l8-7 8 7M6 9.5V20h4.5v-5.5h3V20H18V9.5',
  image: picture,
  images: `M6.5 4h14v12h-14zM3.5 7.5V20H17${circle(11, 8, 1.2)}M7 14.5l4-3.5 3 2.5 2.5-2 4 3.5`,
  info: `${disc}M12 11v5.5M12 7.5v.2`,
  left: 'M15 5l-7 7 7 7',
  link: 'M10 14a4 4 0 0 0 5.7 0l3.1-3.1a4 4 0 0 0-5.7-5.7L12 6.3M14 10a4 4 0 0 0-5.7 0l-3.1 3.1a4 4 0 0 0 5.7 5.7l1.1-1.1',
  list: 'M8.5 6.5h11M8.5 12h11M8.5 17.5h11M4.5 6.5h.2M4.5 12h.2M4.5 17.5h.2',
  lock: 'M5.5 10.5h13V20h-13zM8 10.5V8a4 4 0 0 1 8 0v2.5',
  minus: 'M5 12h14',
  moon: 'M19.5 14.5A8 8 0 0 1 9.5 4.5a8 8 0 1 0 10 10z',
  more: { filled: `${circle(5, 12, 1.8)}${circle(12, 12, 1.8)}${circle(19, 12, 1.8)}` },
  newspaper: 'M4 5h13v14.5H6A2 2 0 0 1 4 17.5zM17 9h3v8.5a2 2 0 0 1-2 2M7 8.5h7M7 12h3v4H7zM12.5 12h1.5M12.5 15.8h1.5',
  nextobject: 'M4.5 12h15M13.5 6l6 6-6 6',
  nonetwork: 'M3 9.5a13 13 0 0 1 18 0M6.5 13.3a8 8 0 0 1 11 0M12 18.5v.2M4.5 20.5l15-17',
  pause: 'M8.5 5.5v13M15.5 5.5v13',
  'pause-circle': `${disc}M10 8.5v7M14 8.5v7`,
  phone:
    'M5 4h4l1.6 4.2-2.3 1.7a12 12 0 0 0 5.8 5.8l1.7-2.3L20 15v4a1.5 1.5 0 0 1-1.7 1.5C10.9 19.8 4.2 13.1 3.5 5.700A1.5 1.5 0 0 1 5 4z',
  play: { filled: 'M7 4.500v15l12-7.500z' },
  'play-circle': { lines: disc, filled: 'M10 8v8l6-4z' },
  plus: 'M12 5v14M5 12h14',
  podcast: `${circle(12, 11, 2.2)}M12 14.500V21M7.5 15.500a6.3 6.3 0 1 1 9 0M5.2 18.300a10 10 0 1 1 13.6 0`,
  'power-off': 'M12 3.500v8M7 6.300a7.8 7.8 0 1 0 10 0',
  prevobject: 'M19.5 12h-15M10.5 6l-6 6 6 6',
  print: 'M7 9V4h10v5M7 17H4V9h16v8h-3M7 14h10v6H7z',
  'quote-right': {
    filled:
      'M4 6h7v6c0 3.5-2 5.6-6 6.200v-2.600c1.7-.4 2.5-1.4 2.6-2.900H4zM13.5 6h7v6c0 3.5-2 5.6-6 6.200v-2.600c1.7-.4 2.5-1.4 2.6-2.900h-3.600z',
  },
  right: 'M9 5l7 7-7 7',
  search: `${circle(10.5, 10.5, 6)}M15 15l5.5 5.5`,
  'search-history': clock,
  settings: gear,
  share: `${circle(6, 12, 2.5)}${circle(17.5, 6, 2.5)}${circle(17.5, 18, 2.5)}M8.2 10.800l7-3.600M8.2 13.200l7 3.6`,
  'spinner-third': 'M12 3.500a8.5 8.5 0 0 1 8.5 8.5',
  star: 'M12 3.500l2.6 5.5 6 .8-4.4 4.2 1.1 6-5.3-2.900L6.7 20l1.1-6L3.4 9.800l6-.8z',
  stop: { filled: 'M6 6h12v12H6z' },
  sun: `${circle(12, 12, 4)}M12 2.500v2.500M12 19v2.500M2.5 12H5M19 12h2.500M5.3 5.300L7 7M17 17l1.7 1.700M18.7 5.300L17 7M7 17l-1.7 1.7`,
  tachometer: 'M4.5 18.500a9 9 0 1 1 15 0M12 14l4-5',
  'text-height':
    'M3.5 8V5.500H13V8M8.3 5.500v13M6.5 18.500H10M18 5v14M15.5 7.500L18 5l2.5 2.500M15.5 16.500L18 19l2.5-2.5',
  times: cross,
  'times-circle': `${disc}M9 9l6 6M15 9l-6 6`,
  trash: 'M4.5 6.500h15M9 6.500V4h6v2.500M6.5 6.500l1 14h9l1-14M10 10.500v6M14 10.500v6',
  user: person,
  'volume-up': 'M4 9.500v5h3.500L12 18.500v-13L7.5 9.500zM15 9a4.5 4.5 0 0 1 0 6M17.5 6.500a8 8 0 0 1 0 11',
  wait: cross,
  warning: 'M12 4l9 16H3zM12 10v4.500M12 17.300v.2',
  wifi: 'M3 9.500a13 13 0 0 1 18 0M6.5 13.300a8 8 0 0 1 11 0M9.5 16.500a4 4 0 0 1 5 0M12 19.500v.1',
};
