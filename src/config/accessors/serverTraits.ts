import { useAppSelector } from '@/store/hooks';
import type { ConfigHolder } from './configValue';
import { InterfaceType, selectInterface } from './interfaceType';

/** Where the kinds of e-paper server differ. Screens and loaders ask for one of these, never for the kind itself. */
export type ServerTraits = {
  /** The account server's ticket: nothing is listed without it, only pages and articles want it, or nobody does. */
  ticket: 'needed' | 'used' | 'none';
  /** Requests carry a token that the app makes for the server's public key. */
  hasToken: boolean;
  /** The editions are asked for again when this has changed. */
  editionsFollow: 'configuration' | 'servername';
  /** One request lists the issues of one edition only. */
  listsOneEdition: boolean;
  /** Lists of issues begin today and can be asked for further and further back. */
  listsBackFromToday: boolean;
  /** An edition's pages are fetched one after another, or all together. */
  pages: 'inTurn' | 'together';
  /** The page whose titles of articles arrive last. */
  titledLast: 'first' | 'last';
  /** Pages have no titles in their list, but get them with their articles. */
  hasTitlesApart: boolean;
  /** Other editions lie inside an edition, with pages of their own. */
  hasInlayEditions: boolean;
  /** Covers have addresses without a server. */
  hasCoverPaths: boolean;
  /** Pages can be had as pictures, out of which an ad is cut. */
  drawsPages: boolean;
  /** Full-page ads come between the pages. */
  hasInterstitials: boolean;
  supplements: 'document' | 'issueList' | 'inlays' | 'none';
  /** What a search in the archive finds: articles, the pages they stand on, or everything that stands on pages. */
  hits: 'articles' | 'pages' | 'pageParts' | 'none';
  /** The server sends push messages itself and wants to know the device. */
  registersDevices: boolean;
  /** A new issue can be had in one archive, also while the app isn't running. */
  packsIssues: boolean;
  /** Its version has a row among the facts that the publisher's support asks for. */
  hasVersionRow: boolean;
};

const common: ServerTraits = {
  ticket: 'used',
  hasToken: false,
  editionsFollow: 'configuration',
  listsOneEdition: false,
  listsBackFromToday: false,
  pages: 'together',
  titledLast: 'last',
  hasTitlesApart: false,
  hasInlayEditions: false,
  hasCoverPaths: false,
  drawsPages: false,
  hasInterstitials: false,
  supplements: 'none',
  hits: 'none',
  registersDevices: false,
  packsIssues: true,
  hasVersionRow: false,
};

export const serverTraits: Record<InterfaceType, ServerTraits> = {
  [InterfaceType.InterfaceZarn]: {
    ...common,
    ticket: 'needed',
    listsBackFromToday: true,
    pages: 'inTurn',
    hasCoverPaths: true,
    drawsPages: true,
    hasInterstitials: true,
    supplements: 'document',
    hits: 'articles',
  },
  [InterfaceType.InterfaceHugo]: {
    ...common,
    ticket: 'none',
    hasToken: true,
    listsOneEdition: true,
    hasTitlesApart: true,
    hasInlayEditions: true,
    supplements: 'inlays',
    hits: 'pages',
  },
  [InterfaceType.InterfaceFCMS]: {
    ...common,
    editionsFollow: 'servername',
    titledLast: 'first',
    supplements: 'issueList',
    hits: 'pageParts',
    registersDevices: true,
    packsIssues: false,
    hasVersionRow: true,
  },
  [InterfaceType.InterfaceUnknown]: common,
};

export const selectServer = (state: ConfigHolder): ServerTraits => serverTraits[selectInterface(state)];

export const useServer = (): ServerTraits => useAppSelector(selectServer);
