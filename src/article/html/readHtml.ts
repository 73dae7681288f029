/*
 * Turns the HTML of an article into a list of blocks such as texts, pictures, tables and boxes,
 * with the margins between them worked out. The string is parsed once and the tree is walked
 * recursively: every node gives back either runs of inline text or finished blocks, and toBlocks
 * joins neighbouring runs into text blocks. What parents decide for their children, such as the
 * look of the text, the link and kept spaces, travels down in a Surroundings object that is copied
 * for each change and not altered. Margins travel up, so that a parent can merge those of its
 * first and last block with its own.
 */
import { type ChildNode, type Element, isTag, isText } from 'domhandler';
import { parseDocument } from 'htmlparser2';
import type { TextStyle } from 'react-native';
import type { SpecialStyle } from '@/config/formats/articleLayout';
import { type HtmlBlock, LINK_ACTION, type Link, type Run } from './htmlBlocks';
import { findSpecialStyle } from './specialStyles';
import { blockTags, boxStyles, inlineStyles, sizeFactors, splitStyle, unreadTags } from './tagStyles';

export type HtmlLook = {
  /** The look of plain text. */
  textStyle: TextStyle;
  /** By tag name. */
  tags?: Readonly<Record<string, TextStyle>>;
  /** By class name. */
  classes?: Readonly<Record<string, TextStyle>>;
  /**
   * Dropped together with all they hold. The parser gives tag names in lower case, so an entry
   * with capitals matches nothing.
   */
  ignoredDomTags?: readonly string[];
  /** Tags and paragraphs that are drawn as blocks of their own. */
  specialStyles?: SpecialStyle[];
};

type Surroundings = HtmlLook & {
  html: string;
  /** What the text here looks like. */
  text: TextStyle;
  /** What of that its block doesn't say; unset for plain text. */
  own?: TextStyle;
  /**
   * The attributes of the nearest enclosing link; an inner link replaces an outer one.
   */
  link?: Link;
  /**
   * Set by `pre` and never switched back further inside.
   */
  keepsSpace: boolean;
};

type Item = Run | HtmlBlock;
/**
 * A run must not get a property named `kind`, since that is all that tells the two apart.
 */
const isBlock = (item: Item): item is HtmlBlock => 'kind' in item;

/** A text that takes a whole line break for itself. */
const lineBreak: Run = { text: '\n' };

const stylesOf = ({ name, attribs }: Element, { tags, classes }: HtmlLook): TextStyle => {
  // Classes win over the tag, and a later class wins over an earlier one. Names without a style
  // give undefined, which Object.assign skips.
  const names = attribs.class?.trim().split(/\s+/) ?? [];
  return Object.assign({}, tags?.[name], ...names.map((className) => classes?.[className]));
};

/** Editors emphasise in the text itself, too. Their colours are left out: they know nothing of dark screens. */
function readOwnStyle(style: string | undefined): TextStyle {
  const own: TextStyle = {};
  for (const rule of style?.split(';') ?? []) {
    // `Font-Weight: Bold` is read as the pair `font-weight` and `bold`. A value that the patterns
    // below don't know, such as `bolder`, is left out and the inherited look stays.
    const [name = '', value = ''] = rule.split(':').map((part) => part.trim().toLowerCase());
    if (name === 'font-weight' && /^(bold|normal|[1-9]00)$/.test(value)) own.fontWeight = value as 'bold';
    if (name === 'font-style' && /^(italic|normal)$/.test(value)) own.fontStyle = value as 'italic';
    if (name === 'text-decoration' && /^(underline|line-through|none)$/.test(value)) {
      own.textDecorationLine = value as 'underline';
    }
    if (name === 'text-align' && /^(left|right|center|justify)$/.test(value)) own.textAlign = value as 'left';
  }
  return own;
}

/**
 * Works on the size inherited so far, so nested tags multiply. The line height shrinks to nine
 * tenths at most: size 16 with line height 24 becomes 13.6 and 21.6 in `small`. Without a factor
 * nothing is returned, and so nothing is overwritten.
 */
function resize({ fontSize = 14, lineHeight }: TextStyle, factor: number | undefined): TextStyle {
  if (!factor) return {};
  return { fontSize: fontSize * factor, ...(lineHeight && { lineHeight: lineHeight * Math.max(factor, 0.9) }) };
}

const sizeOf = (text: TextStyle) => text.fontSize ?? 14;

/** The room below a paragraph, which blocks between paragraphs keep too. */
const gapOf = ({ tags, text }: Surroundings): number => {
  // Only a number can be reckoned with; otherwise the room follows the text, 13.6 for size 16.
  const margin = tags?.p?.marginBottom;
  return typeof margin === 'number' ? margin : (blockTags.p?.below ?? 1) * sizeOf(text);
};

/** Puts neighbouring pieces of text into one block and takes away the space that a browser wouldn't show either. */
function toTextBlock(runs: Run[], { text, keepsSpace }: Surroundings): HtmlBlock[] {
  const shown: Run[] = [];
  let isAtStart = true;
  for (const run of runs) {
    // At the start of a line, or after a run that ended in a blank, leading blanks go: `a ` and `
    // b` are shown as `a b`. Elsewhere the pattern `/^$/` changes nothing.
    const content: string = keepsSpace || run === lineBreak ? run.text : run.text.replace(isAtStart ? /^ +/ : /^$/, '');
    if (content === '') continue;
    // A new line needs no blank before it.
    const last = shown.at(-1);
    if (run === lineBreak && last && last !== lineBreak) last.text = last.text.replace(/ +$/, '');
    // The line break is recognised by identity, so it is pushed as it is. Other runs are copied,
    // because their text is still cut afterwards.
    shown.push(run === lineBreak ? run : { ...run, text: content });
    isAtStart = run === lineBreak || content.endsWith(' ');
  }
  // trim also takes non-breaking spaces, so a paragraph that holds nothing but `&nbsp;` yields no
  // block.
  while (shown.length > 0 && shown.at(-1)?.text.trim() === '') shown.pop();
  while (shown.length > 0 && shown[0] === lineBreak) shown.shift();
  const last = shown.at(-1);
  if (!last) return [];
  // Trailing breaks are gone by now, so this can't change the shared lineBreak.
  last.text = last.text.trimEnd();
  return [{ kind: 'text', style: text, runs: shown, marginTop: 0, marginBottom: 0 }];
}

/** Blocks below each other, of whose margins the larger one counts. */
function toBlocks(items: Item[], surroundings: Surroundings): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: Run[] = [];
  const add = (more: HtmlBlock[]) => {
    for (const block of more) {
      // The upper block keeps its margin and the lower one adds just what it has beyond that: 13.6
      // below and 20 above leave a marginTop of 6.4, together 20.
      const above = blocks.at(-1)?.marginBottom ?? 0;
      blocks.push({ ...block, marginTop: Math.max(0, block.marginTop - above) });
    }
  };
  for (const item of items) {
    if (!isBlock(item)) runs.push(item);
    else {
      add(toTextBlock(runs, surroundings));
      runs = [];
      add([item]);
    }
  }
  // Text behind the last block is still waiting in `runs`.
  add(toTextBlock(runs, surroundings));
  return blocks;
}

/**
 * The result is flat, so text from inline tags stands next to the text around them and can be
 * joined with it.
 */
const readAll = (nodes: ChildNode[], surroundings: Surroundings): Item[] =>
  nodes.flatMap((node) => readNode(node, surroundings));

/** What stands in a block starts with the block's look. */
const readInside = (node: Element, surroundings: Surroundings): HtmlBlock[] => {
  // The block's `style` already holds the full look. Its runs state only how they differ from it.
  const inside = { ...surroundings, own: undefined };
  return toBlocks(readAll(node.children, inside), inside);
};

function readText(data: string, { own, link, keepsSpace }: Surroundings): Run[] {
  // White space alone becomes one blank and is kept for now, as it may part two inline tags.
  // Non-breaking spaces are not collapsed.
  const text = keepsSpace ? data : data.replace(/[ \t\r\n\f]+/g, ' ');
  return text === '' ? [] : [{ text, style: own, link }];
}

const markOf = (list: Element, item: Element): string => {
  if (list.name !== 'ol') return '•';
  const first = Number.parseInt(list.attribs.start ?? '1', 10) || 1;
  // Other nodes between the items don't count: with `start="5"` the second `li` gets `6.`.
  return `${first + list.children.filter((node) => isTag(node) && node.name === 'li').indexOf(item)}.`;
};

/** Browsers go no further either. */
const MOST_SPANNED = 1000;
/**
 * Missing, unreadable, zero and negative values become 1, and 5000 becomes 1000.
 */
const readSpan = (value = '') => Math.min(Math.max(Number.parseInt(value, 10) || 1, 1), MOST_SPANNED);

function readTable(table: Element, surroundings: Surroundings): HtmlBlock[] {
  // Rows are looked for directly in the table and in its sections, not in cells. The rows of a
  // nested table are therefore read with the cell that holds it.
  const rowsOf = (node: Element): Element[] =>
    node.children.filter(isTag).flatMap((child) => {
      if (child.name === 'tr') return [child];
      return ['thead', 'tbody', 'tfoot'].includes(child.name) ? rowsOf(child) : [];
    });
  const rows = rowsOf(table).map((row) =>
    row.children.filter(isTag).flatMap((cell) => {
      if (cell.name !== 'td' && cell.name !== 'th') return [];
      const text = {
        ...surroundings.text,
        ...inlineStyles[cell.name],
        ...splitStyle(stylesOf(cell, surroundings)).text,
      };
      const blocks = withoutOuterMargins(readInside(cell, { ...surroundings, text }));
      const { colspan, rowspan } = cell.attribs;
      return [{ isHead: cell.name === 'th', blocks, columns: readSpan(colspan), rows: readSpan(rowspan) }];
    }),
  );
  // `caption` is listed in blockTags, so reading it yields blocks and no runs; the cast below
  // relies on that. Captions are put before the table wherever they stand in it.
  const captions = table.children.filter((node): node is Element => isTag(node) && node.name === 'caption');
  const textSize = sizeOf(surroundings.text);
  const margins = { marginTop: textSize / 2, marginBottom: textSize };
  return [
    ...(readAll(captions, surroundings) as HtmlBlock[]),
    { kind: 'table', textSize, rows: rows.filter((row) => row.length > 0), ...margins },
  ];
}

/**
 * Gives undefined for an ordinary element, which readNode then passes to readElement.
 */
function readSpecial(node: Element, surroundings: Surroundings): HtmlBlock | undefined {
  const { specialStyles, html } = surroundings;
  const margins = { marginTop: 0, marginBottom: gapOf(surroundings) };
  const special = specialStyles?.find(({ name }) => name === node.name);
  if (special?.youtube) {
    // endIndex points at the last character of the tag, while slice stops before its end, hence
    // the 1. The positions fit only the very string that was parsed.
    return { kind: 'video', html: html.slice(node.startIndex ?? 0, (node.endIndex ?? 0) + 1), ...margins };
  }
  const style = special ?? (node.name === 'p' ? findSpecialStyle(specialStyles, node.attribs.class) : undefined);
  if (!style) return undefined;
  // Without specialStyles, nothing inside becomes a special block again.
  const inside = { ...surroundings, specialStyles: undefined, own: undefined };
  // A special tag is just a wrapper, so its children are read. A paragraph known by its class is
  // read as an element, which keeps the styles of `p`.
  const blocks = toBlocks(special ? readAll(node.children, inside) : readElement(node, inside), inside);
  return { kind: 'special', special: style, blocks: withoutOuterMargins(blocks), ...margins };
}

function readElement(node: Element, surroundings: Surroundings): Item[] {
  const { name, attribs } = node;
  if (name === 'br') return [lineBreak];
  const margin = sizeOf(surroundings.text);
  if (name === 'hr') return [{ kind: 'rule', marginTop: margin, marginBottom: margin }];
  if (name === 'img') {
    const { src = '', alt, width, height } = attribs;
    // Missing or unreadable sizes give NaN and a height of 0 gives infinity; both leave the ratio
    // undefined. 640 by 360 gives about 1.78.
    const ratio = Number(width) / Number(height);
    const image = { url: src, label: alt, ratio: ratio > 0 && ratio < Number.POSITIVE_INFINITY ? ratio : undefined };
    return /^https?:\/\//i.test(src) ? [{ kind: 'image', ...image, marginTop: 0, marginBottom: margin }] : [];
  }
  if (name === 'table') return readTable(node, surroundings);

  const { text: styleOfText, box } = splitStyle(stylesOf(node, surroundings));
  // Later entries win: the defaults of the tag, then the configured styles, then the style
  // attribute. A configured fontSize thus replaces the one from sizeFactors.
  const own: TextStyle = {
    ...inlineStyles[name],
    ...resize(surroundings.text, sizeFactors[name]),
    ...(/^h\d$/.test(name) && { fontWeight: 'bold' }),
    ...styleOfText,
    ...readOwnStyle(attribs.style),
  };
  const text = { ...surroundings.text, ...own };
  const keepsSpace = surroundings.keepsSpace || name === 'pre';
  const spacing = blockTags[name];
  // A tag that blockTags doesn't list, unknown ones included, counts as inline. It leaves no block
  // of its own, but blocks inside it are passed on.
  if (!spacing) {
    const { backgroundColor } = box;
    const ownInline = backgroundColor ? { ...own, backgroundColor } : own;
    const isChanged = Object.keys(ownInline).length > 0;
    const inline = isChanged ? { ...surroundings.own, ...ownInline } : surroundings.own;
    const link = name === 'a' && (attribs.href || attribs[LINK_ACTION]) ? attribs : surroundings.link;
    return readAll(node.children, { ...surroundings, text, own: inline, link, keepsSpace });
  }

  const inside = readInside(node, { ...surroundings, text, keepsSpace });
  const [first, last] = [inside[0], inside.at(-1)];
  // A block without content disappears along with its margins.
  if (!first || !last) return [];
  // The more specific margin wins: marginTop, then marginVertical, then margin. What remains in
  // `frame` is drawn as the box.
  const {
    margin: all,
    marginVertical = all,
    marginTop = marginVertical,
    marginBottom = marginVertical,
    ...frame
  } = box;
  // An `h2` in text of size 16 has size 20.8, so its room above is 18.72 unless a number is
  // configured.
  const above = typeof marginTop === 'number' ? marginTop : spacing.above * sizeOf(text);
  const below = typeof marginBottom === 'number' ? marginBottom : spacing.below * sizeOf(text);
  // The room at an edge lies outside, and only the larger one counts.
  const around = {
    marginTop: Math.max(above, first.marginTop),
    marginBottom: Math.max(below, last.marginBottom),
  };
  // The outer margins have gone into `around` and would count twice if they stayed here.
  const blocks = withoutOuterMargins(inside);
  if (name === 'li' && node.parent && isTag(node.parent)) {
    return [{ kind: 'item', mark: markOf(node.parent, node), style: text, blocks, ...around }];
  }
  const style = { ...boxStyles[name], ...frame };
  // Most paragraphs are a text and no more.
  if (blocks.length === 1 && Object.keys(style).length === 0) return [{ ...first, ...around }];
  return [{ kind: 'box', style, blocks, ...around }];
}

function readNode(node: ChildNode, surroundings: Surroundings): Item[] {
  if (isText(node)) return readText(node.data, surroundings);
  // Comments and other nodes that are neither text nor tag end here as well.
  if (!isTag(node) || unreadTags.has(node.name) || surroundings.ignoredDomTags?.includes(node.name)) return [];
  const special = readSpecial(node, surroundings);
  return special ? [special] : readElement(node, surroundings);
}

/** The room around an article's element is that of its layout. */
function withoutOuterMargins(blocks: HtmlBlock[]): HtmlBlock[] {
  const last = blocks.length - 1;
  // A single block is both first and last and loses both margins. The blocks are copied, so
  // callers can still read the old margins.
  return blocks.map((block, index) => ({
    ...block,
    marginTop: index === 0 ? 0 : block.marginTop,
    marginBottom: index === last ? 0 : block.marginBottom,
  }));
}

/** Reads the HTML of an article, whatever is wrong with it. */
export function readHtml(html: string, look: HtmlLook): HtmlBlock[] {
  const surroundings: Surroundings = { ...look, html, text: look.textStyle, keepsSpace: false };
  // readSpecial needs the positions to cut the source of a video out of `html`.
  const { children } = parseDocument(html, { withStartIndices: true, withEndIndices: true });
  return withoutOuterMargins(toBlocks(readAll(children, surroundings), surroundings));
}
