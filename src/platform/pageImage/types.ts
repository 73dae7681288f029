export type PageImage = {
  /** A JPEG file beside the PDF; whoever asked moves or removes it. */
  address: string;
  /** In pixels. */
  width: number;
  height: number;
};

/**
 * Draws a page of a stored PDF file as an image. At scale 1 it has 144 pixels an inch, so that a part of it can fill a
 * screen. Rejects when the page can't be shown. On Android `PageImageHost` must be mounted.
 */
export type RenderPageImage = (file: string, pageIndex: number, scale: number) => Promise<PageImage>;
