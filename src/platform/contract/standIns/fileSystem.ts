// Keeps the rules of expo-file-system's FileSystemFile.kt with real files.
import * as fs from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

export enum FileMode {
  ReadOnly = 'r',
}

class Entry {
  protected readonly path: string;

  constructor(uri: string) {
    // Just file addresses get in; the path is kept decoded, and `uri` encodes it again.
    if (!uri.startsWith('file:')) throw new Error(`Missing permission for ${uri}`);
    this.path = fileURLToPath(uri);
  }

  get uri() {
    return pathToFileURL(this.path).href;
  }
}

export class File extends Entry {
  get size() {
    // A missing file has size 0 and, below, a null date instead of throwing.
    return fs.existsSync(this.path) ? fs.statSync(this.path).size : 0;
  }

  get lastModified() {
    return fs.existsSync(this.path) ? Math.round(fs.statSync(this.path).mtimeMs) : null;
  }

  write(content: Uint8Array) {
    // Replaces the whole content, but makes no folder: a missing one throws.
    fs.writeFileSync(this.path, content);
  }

  async bytes() {
    return new Uint8Array(await fs.promises.readFile(this.path));
  }

  open(mode: FileMode) {
    // The handle stays open until `close` is called.
    const handle = fs.openSync(this.path, mode);
    return {
      offset: 0,
      readBytes(length: number) {
        const bytes = new Uint8Array(length);
        // Reads from `offset` and moves it on, so callers can set it to jump. A file of 10 bytes
        // read by 8 gives 8, then 2, then an empty array.
        const count = fs.readSync(handle, bytes, 0, length, this.offset);
        this.offset += count;
        return bytes.slice(0, count);
      },
      close: () => fs.closeSync(handle),
    };
  }
}

export class Directory extends Entry {
  list(): (File | Directory)[] {
    // Lists one level, and throws when the folder is missing.
    return fs.readdirSync(this.path, { withFileTypes: true }).map((entry) => {
      const uri = pathToFileURL(join(this.path, entry.name)).href;
      return entry.isDirectory() ? new Directory(uri) : new File(uri);
    });
  }
}
