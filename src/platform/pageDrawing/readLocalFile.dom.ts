/** Reads a file of the device from a page that is one itself: `fetch` can't do that. */
export function readLocalFile(address: string): Promise<ArrayBuffer> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = 'arraybuffer';
    request.onload = () => resolve(request.response);
    request.onerror = () => reject(new Error(`Can't read ${address}`));
    request.send();
  });
}
