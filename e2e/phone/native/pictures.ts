import { copyFile } from 'node:fs/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Device, NativeSide } from './device';

/** Every picture is as big as this. */
export const pictureSize = { width: 600, height: 400 };

/** Pictures as files, for those who measure or cut them. Nothing is cut. */
export function createPictures(device: Device): NativeSide {
  let count = 0;
  class Picture {
    constructor(private readonly path: string) {}
    async saveAsync() {
      const copy = `${device.phone.folder}cache/picture-${++count}.png`;
      await copyFile(this.path, copy);
      return { uri: pathToFileURL(copy).href, ...pictureSize };
    }
  }
  class Context {
    constructor(private readonly path: string) {}
    crop() {
      return this;
    }
    async renderAsync() {
      return new Picture(this.path);
    }
  }
  return {
    reactNative: { ImageLoader: { getSize: async () => pictureSize } },
    expo: {
      ExpoImageManipulator: { Context, Image: Picture, manipulate: (uri: string) => new Context(fileURLToPath(uri)) },
    },
  };
}
