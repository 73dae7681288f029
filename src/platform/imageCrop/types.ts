/** In pixels of the picture; it has to lie inside. */
export type Region = { x: number; y: number; width: number; height: number };

/** Cuts a region out of a picture of the documents folder and writes it as PNG, in place of an earlier file. */
export type CropImage = (from: string, to: string, region: Region) => Promise<void>;
