export type ShareContent = { title?: string; text?: string; url?: string };

/** "copied": there is nobody to share with here, so the content went to the clipboard. Tell the reader. */
export type ShareResult = 'shared' | 'copied' | 'dismissed';

/** Hands a text or an address to another app that the reader chooses. */
export type Share = (content: ShareContent) => Promise<ShareResult>;
