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
