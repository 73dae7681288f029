export type InterstitialMotif = {
  /** "smartphone_" or "tablet_" followed by "portrait" or "landscape"; also "desktop_portrait" and "pdf". */
  type: string;
  url?: string;
  fileName?: string;
  /** The picture on the device, in place of `url`. */
  fileUri?: string;
};

/** A full-page ad between the pages of an edition. */
export type InterstitialEntry = {
  adid?: string;
  edition?: string;
  paper?: string;
  pubday?: string;
  title?: string;
  page?: string | number;
  position?: 'before' | 'behind';
  landing?: string;
  showAsInlay?: boolean;
  lastModified?: string;
  motivList?: InterstitialMotif[];
};
