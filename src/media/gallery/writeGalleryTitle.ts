/** "3 / 7", or as the publisher writes it. A single picture has none. */
export const writeGalleryTitle = (pattern = '%CURRENT% / %COUNT%', index: number, count: number): string =>
  count > 1 ? pattern.replaceAll('%CURRENT%', `${index + 1}`).replaceAll('%COUNT%', `${count}`) : '';
