export type ShareContent = { title?: string; text?: string; url?: string };

/** "copied": there is nobody to share with here, so the content went to the clipboard. Tell the reader. */
export type ShareResult = 'shared' | 'copied' | 'dismissed';

/** Hands a text or an address to another app that the reader chooses. */
export type Share = (content: ShareContent) => Promise<ShareResult>;

/** A file of the documents folder, as others are to see it. */
export type SharedFile = {
  address: string;
  /** Media type. */
  type: string;
  name: string;
  title?: string;
  text?: string;
};

/**
 * Hands a file with its texts to another app that the reader chooses. "saved": there is nobody to share with here, so the
 * browser put it among the reader's downloads.
 */
export type ShareFile = (file: SharedFile) => Promise<'shared' | 'saved' | 'dismissed'>;
