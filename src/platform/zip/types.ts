export type UnzipOptions = {
  signal?: AbortSignal;
  /** Called with the path inside the archive; null skips the entry, another text is the path to write it to. */
  rename?: (entry: string) => string | null;
};

/**
 * Unpacks an archive of the documents folder into a folder of it and returns the written paths, relative to that
 * folder. Entries that would land outside are skipped and named in `skipped`. Rejects for a damaged archive, and works
 * off the interface's thread with flat memory.
 */
export type Unzip = (
  archive: string,
  folder: string,
  options?: UnzipOptions,
) => Promise<{ written: string[]; skipped: string[] }>;

/** What is in an archive, by the path inside it. */
export type ArchiveFiles = Map<string, Uint8Array<ArrayBuffer>>;

/** The files of an archive that fits into memory, without writing them anywhere. Rejects for a damaged one. */
export type ReadArchive = (archive: string) => Promise<ArchiveFiles>;
