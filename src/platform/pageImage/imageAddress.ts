/**
 * Names a page's picture after its file: page 0 of `a.pdf` gives `a.pdf.0.jpg`, whatever the
 * scale.
 */
export const imageAddress = (file: string, pageIndex: number) => `${file}.${pageIndex}.jpg`;
