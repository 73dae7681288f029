/** The browser reads a data address much faster than a script could. */
export async function readBase64(text: string): Promise<Uint8Array<ArrayBuffer>> {
  const answer = await fetch(`data:application/octet-stream;base64,${text}`);
  return new Uint8Array(await answer.arrayBuffer());
}
