import type { TextStyle, ViewStyle } from 'react-native';
import type { SpecialStyle } from '@/config/formats/articleLayout';

/** A piece of text in one look; one without `style` looks like its block. */
export type Run = { text: string; style?: TextStyle; link?: Link };
/** Address and further attributes of a link. */
export type Link = Readonly<Record<string, string>>;
/** The attribute of links within the edition, which may do without an address. */
export const LINK_ACTION = 'data-fcms-epaper_channel-action';

/** `columns` and `rows` tell how many it takes. */
export type TableCell = { isHead: boolean; blocks: HtmlBlock[]; columns: number; rows: number };

type Spaced = { marginTop: number; marginBottom: number };

/** An article's text as it is drawn: blocks below each other, and in them text or further blocks. */
export type HtmlBlock = Spaced &
  (
    | { kind: 'text'; style: TextStyle; runs: Run[] }
    | { kind: 'box'; style: ViewStyle; blocks: HtmlBlock[] }
    | { kind: 'item'; mark: string; style: TextStyle; blocks: HtmlBlock[] }
    | { kind: 'table'; textSize: number; rows: TableCell[][] }
    | { kind: 'image'; url: string; label: string | undefined; ratio: number | undefined }
    | { kind: 'rule' }
    | { kind: 'special'; special: SpecialStyle; blocks: HtmlBlock[] }
    | { kind: 'video'; html: string }
  );
