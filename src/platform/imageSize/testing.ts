/** Without a screen there is nothing to show pictures with. */
export const measureImage = (): Promise<{ width: number; height: number }> =>
  Promise.reject(new Error('no pictures here'));
