/** Starts the renderer of PDF pages before the first one is opened. */
export async function prepareRenderer(): Promise<void> {
  const { startPdfjs } = await import('../pageDrawing/pdfjs.dom');
  await startPdfjs();
}
