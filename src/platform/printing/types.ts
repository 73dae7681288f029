/**
 * Prints a page of HTML into a PDF file of the documents folder, with real text and the margin on all sides. Scripts in
 * the page don't run. Rejects when no PDF can be made, and then leaves no file.
 */
export type PrintToPdf = (html: string, margin: number, to: string) => Promise<void>;
