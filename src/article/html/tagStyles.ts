/*
 * Holds the built-in look of HTML tags as lookup tables, together with splitStyle, which parts a
 * style into what concerns the text and what concerns the box around it. Sizes and margins are
 * factors of the text size, so they grow with the configured text. The tables are independent of
 * each other, and a tag may stand in several: `figcaption` is a block with room below and has
 * smaller text.
 */
import type { TextStyle, ViewStyle } from 'react-native';

/**
 * Any other key goes to the box. A further text property has to be added here, or text inside
 * won't take it over.
 */
const textKeys = new Set([
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
]);

/** What a style says about the text, which all text inside takes over, and what about the box around it. */
export function splitStyle(style: TextStyle | undefined): { text: TextStyle; box: ViewStyle } {
  // An undefined value would overwrite an inherited one when the result is spread over it.
  const entries = Object.entries(style ?? {}).filter(([, value]) => value !== undefined);
  return {
    text: Object.fromEntries(entries.filter(([key]) => textKeys.has(key))),
    box: Object.fromEntries(entries.filter(([key]) => !textKeys.has(key))),
  };
}

const bold: TextStyle = { fontWeight: 'bold' };
const italic: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const code: TextStyle = { fontFamily: 'monospace' };

/**
 * Block tags such as `pre` and `dt` stand here too, as this is only about the look of their text.
 */
export const inlineStyles: Readonly<Record<string, TextStyle>> = {
  a: underlined,
  b: bold,
  strong: bold,
  th: bold,
  dt: bold,
  i: italic,
  em: italic,
  cite: italic,
  dfn: italic,
  address: italic,
  u: underlined,
  ins: underlined,
  s: struck,
  del: struck,
  strike: struck,
  code,
  kbd: code,
  samp: code,
  pre: code,
};

/** Size of the text compared with the text around it. */
export const sizeFactors: Readonly<Record<string, number>> = {
  h1: 1.5,
  h2: 1.3,
  h3: 1.15,
  h4: 1.05,
  small: 0.85,
  sub: 0.75,
  sup: 0.75,
  figcaption: 0.85,
  caption: 0.85,
};

/** Room above and below, in sizes of the text. */
const plain = { above: 0, below: 0 };
/**
 * For text of size 16 this is 13.6 below.
 */
const paragraph = { above: 0, below: 0.85 };
/**
 * More room above than below ties a heading to the text that follows it.
 */
const heading = { above: 0.9, below: 0.35 };

/**
 * Being listed is what makes a tag a block, so even tags without any room of their own need an
 * entry.
 */
export const blockTags: Readonly<Record<string, { above: number; below: number }>> = {
  address: paragraph,
  article: plain,
  aside: paragraph,
  blockquote: { above: 0.6, below: 1.2 },
  body: plain,
  caption: paragraph,
  center: plain,
  dd: paragraph,
  details: paragraph,
  div: plain,
  dl: paragraph,
  dt: plain,
  fieldset: paragraph,
  figcaption: paragraph,
  figure: paragraph,
  footer: plain,
  form: plain,
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  h5: heading,
  h6: heading,
  header: plain,
  html: plain,
  li: { above: 0, below: 0.35 },
  main: plain,
  nav: plain,
  ol: paragraph,
  p: paragraph,
  pre: paragraph,
  section: plain,
  summary: plain,
  ul: paragraph,
};

/**
 * Drawn even when nothing is configured for the tag.
 */
export const boxStyles: Readonly<Record<string, ViewStyle>> = {
  blockquote: { paddingLeft: 16, borderLeftWidth: 3, borderLeftColor: 'rgba(128, 128, 128, 0.45)' },
  dd: { paddingLeft: 20 },
};

/** These hold nothing to read, or nothing that may run here. */
export const unreadTags: ReadonlySet<string> = new Set([
  'script',
  'style',
  'head',
  'title',
  'template',
  'noscript',
  'iframe',
  'object',
  'embed',
  'audio',
  'video',
  'svg',
  'canvas',
  'input',
  'select',
  'textarea',
]);
