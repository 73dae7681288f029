/** A tappable area of a page; geometry in the unit of the page's `width` and `height`. */
export type PageBox = {
  /** "AR" article; "GR", "G", "W" and "F" ads and graphics; "CUST" link; "inlay" interstitial. */
  type?: string;
  afnra?: string | number;
  name?: string;
  /** The article behind the area. */
  uuid?: string;
  boxId?: string;
  x?: string | number;
  y?: string | number;
  width?: string | number;
  height?: string | number;
  /** The same four for an area that was moved or resized; these say where it really is. */
  orgSize?: Pick<PageBox, 'x' | 'y' | 'width' | 'height'>;
  mediaUrl?: string;
  mediaTitle?: string;
  imageid?: string;
  href?: string;
  title?: string;
};

export type PageEntry = {
  /** Keys the page's files and its load state. */
  id: string | number;
  /** Number or printed label. */
  page?: string | number;
  /** "L", "R", "PL" (panorama) or the server's own value. */
  pageType?: string;
  panoSnr?: string;
  section?: string;
  /** View file: PDF page or page image. */
  url?: string;
  typeUrl?: string;
  pdf?: string;
  preview?: string;
  typePreview?: string;
  zip?: string;
  isInlay?: boolean;
  inlayPos?: number;
  width?: string | number;
  height?: string | number;
  /** Height divided by width. */
  sizeRelation?: number;
  modified?: string;
  boxlist?: PageBox[];
  /** The server gave the page no id. */
  dummy?: boolean;
  /** Link of an interstitial page. */
  landing?: string;
  /** Edition that an inlay page comes from. */
  edition?: string;
  /** Day of that edition, which may have come out before this one; see `issueOf`. */
  pubday?: string;
};

/** Points from an edition to one of its inlay editions or interstitials. */
export type InlayRef = { name: string; uuid: string; publicationDay: string; changed?: boolean };

/** The page list of one edition, as stored in its file and in `readingData`. */
export type EditionRecord = {
  paper?: string;
  edition: string;
  pubday: string;
  uuid: string;
  pages: PageEntry[];
  /** The server's change stamp. */
  modified?: string;
  modifiedServer?: string;
  inlays?: InlayRef[];
  /** The page files are those for reading pages as PDF, not as images. Older files don't say. */
  usePdf?: boolean;
  changed?: boolean;
};
