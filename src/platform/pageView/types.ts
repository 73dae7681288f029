/** A tappable area. Its geometry counts in the units of `pdfwidth` and `pdfheight`. */
export type PageViewBox = {
  boxId?: string;
  /** "AR" is an article. */
  type?: string;
  x?: string | number;
  y?: string | number;
  width?: string | number;
  height?: string | number;
  /** Where a box leads that is no article. */
  mediaUrl?: string;
};

export type ZarnPDFProps = {
  /** The frame in layout units. The pages are shown in it as large as they fit. */
  style: { width: number; height: number };
  /** One or two files of the documents folder, the left page first: PDF pages or page images, as their ending says. */
  source: string[];
  pagenr: number;
  pagetype?: string;
  /** Size of the page, of the left one where two are shown. */
  pdfwidth: number;
  pdfheight: number;
  /** Where the right page has another size than the left one. */
  rightsize?: { width: number; height: number };
  sizerelation?: number;
  containerWidth: number;
  containerHeight: number;
  /** The boxes of a second page begin at `pdfwidth`. */
  boxes: PageViewBox[];
  maximumscale: number;
  doubletapzoomscale: number;
  renderscale: number;
  scale: number;
  /** The finest drawing, in dots an inch of the printed page. Without it, zoom and screen decide. */
  dpi?: number;
  /** Has no meaning here: there is one way to draw. */
  compatibilitymode?: boolean;
  backgndColor?: string;
  /** Marks boxes that lead out of the paper: a file below the documents folder, like "/static/link.png". */
  clickicon?: string;
  clickiconsize?: number;
  /** The one that the reader sees: it is drawn first, and hears the keyboard. Others show their whole page. */
  isfocused: boolean;
  /** Aids for drawing that this view doesn't have. */
  showboxes: false;
  showboxinfos: false;
  debug: false;
  toastclick: false;
  /** Stands in the place of a page that can't be shown: damaged, empty, or with a password. */
  failuretext?: string;
  /** `onReady` is false when a page can't be shown. */
  onReady?: (event: ZarnPDFReady) => void;
};

export type ZarnPDFReady = {
  onReady: boolean;
  pageNr: number;
  /** Why a page can't be shown. */
  reason?: string;
};

/** The broadcast event "ZarnPDF": somebody tapped a box of a page. */
export type ZarnPDFEvent = {
  /** The record from `boxes` itself. */
  box: PageViewBox;
  /** The mark was tapped: the link is wanted, not the box. */
  openWebview?: true;
};

/** Shows one or two pages side by side, which the reader can zoom and move. Taps on boxes are broadcast. */
export type ZarnPDFView = (props: ZarnPDFProps) => React.ReactNode;

/**
 * How many page views there should be at most. Where they are slow to make and large, it is a small odd number, and a
 * view should get other pages instead of giving way to a new one.
 */
export type KeptViews = number;

/**
 * Draws pages that will soon be shown in a frame of this size, after all that the reader waits for. They appear at once
 * then. Only the last few are kept. On Android each view draws for itself, and nothing happens.
 */
export type PreparePages = (pages: Pick<ZarnPDFProps, 'source' | 'style'>, signal: AbortSignal) => Promise<void>;
