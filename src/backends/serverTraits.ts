/** Where the kinds of e-paper server differ. Screens and loaders ask for one of these, never for the kind itself. */
export type ServerTraits = {
  /** Nothing is listed without the account server's ticket; the others want it for pages and articles, if at all. */
  needsTicket: boolean;
  /** The editions are asked for again when this has changed. */
  editionsFollow: 'configuration' | 'servername';
  /** The list of the latest issues is that of the main edition only. */
  listsOneEdition: boolean;
  /** Lists of issues begin today and can be asked for further and further back. */
  listsBackFromToday: boolean;
  /** An edition's pages are fetched one after another, or all together. */
  pages: 'inTurn' | 'together';
  /** The page whose titles of articles arrive last. */
  titledLast: 'first' | 'last';
  /** Pages have no titles in their list, but get them with their articles. */
  hasTitlesApart: boolean;
  /** Covers have addresses without a server. */
  hasCoverPaths: boolean;
  /** Pages can be had as pictures, out of which an ad is cut. */
  drawsPages: boolean;
  /** What the search screen lists: all hits, the articles among them, or articles that lead to their printed pages. */
  hits: 'all' | 'articles' | 'pages';
  /** Search cells can ask for any days. */
  searchesPeriods: boolean;
  /** Search cells can ask for chosen editions. */
  searchesEditions: boolean;
  /** The account server has each issue in one archive, which can be fetched while the app isn't running. */
  packsIssues: boolean;
  /** Its version has a row among the facts that the publisher's support asks for. */
  hasVersionRow: boolean;
};

/** What most kinds have in common, and those have that the app doesn't know. */
export const commonTraits: ServerTraits = {
  needsTicket: false,
  editionsFollow: 'configuration',
  listsOneEdition: false,
  listsBackFromToday: false,
  pages: 'together',
  titledLast: 'last',
  hasTitlesApart: false,
  hasCoverPaths: false,
  drawsPages: false,
  hits: 'all',
  searchesPeriods: false,
  searchesEditions: false,
  packsIssues: true,
  hasVersionRow: false,
};
