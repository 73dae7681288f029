/**
 * The app's own folder on the device. Every operation takes full addresses that begin with `root`
 * (root + 'static/logo.png'); folders may be given with or without a closing "/".
 */
export type FileFacts =
  | { exists: false }
  | {
      exists: true;
      isFolder: boolean;
      /** Bytes; 0 for folders. */
      size: number;
      /** Milliseconds since 1970. A folder is as new as its newest file. */
      modified: number;
    };

export type DocumentsFolder = {
  /** Ends in "/". */
  readonly root: string;
  /** False where a browser refuses to keep files, as it may for private windows. */
  isAllowed(): Promise<boolean>;
  /** Resolves once addresses of stored files can be shown in views. */
  ready(): Promise<void>;
  info(address: string): Promise<FileFacts>;
  exists(address: string): Promise<boolean>;
  /** Rejects when there is no such file. */
  readText(address: string): Promise<string>;
  readBase64(address: string): Promise<string>;
  readBytes(address: string): Promise<Uint8Array<ArrayBuffer>>;
  /** Makes missing folders. Replaces in one step: after an interruption there is the old file or none, never half of one. */
  write(address: string, content: string | Uint8Array<ArrayBuffer>): Promise<void>;
  /** With parents; an existing folder is fine. */
  makeFolder(address: string): Promise<void>;
  /** Names in the folder, sorted; a missing folder is empty. */
  list(address: string): Promise<string[]>;
  /** Files and folders; replaces an existing file, makes missing parents. */
  move(from: string, to: string): Promise<void>;
  copy(from: string, to: string): Promise<void>;
  /** A file or a folder with all in it; a missing one is no error. */
  remove(address: string): Promise<void>;
  freeSpace(): Promise<number>;
  /** Bytes of all files below the folder. */
  folderSize(address: string): Promise<number>;
  /** What an image, player or page view loads to show the file; names are encoded as needed. */
  toUrl(address: string): string;
};
