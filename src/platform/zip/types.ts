export type UnzipOptions = {
  signal?: AbortSignal;
  /** Called with the path inside the archive; null skips the entry, another text is the path to write it to. */
  rename?: (entry: string) => string | null;
  /**
   * Runs with the paths when all is unpacked and sound, and before the first file comes into the folder. None does when
   * it rejects.
   */
  prepare?: (paths: string[]) => Promise<void>;
};

/**
 * Unpacks an archive of the documents folder into a folder of it and returns the written paths, relative to that
 * folder. Entries that would land outside are skipped and named in `skipped`. Rejects for a damaged archive, of which no
 * file comes into the folder, and works off the interface's thread with flat memory.
 */
export type Unzip = (
  archive: string,
  folder: string,
  options?: UnzipOptions,
) => Promise<{ written: string[]; skipped: string[] }>;

/** What is in an archive, by the path inside it. */
export type ArchiveFiles = Map<string, Uint8Array<ArrayBuffer>>;

/**
 * The files of an archive that `wants` chooses, or all, without writing them anywhere. Only these have to fit into
 * memory. Entries whose names lead outside are left out. Rejects when one of the files is damaged.
 */
export type ReadArchive = (archive: string, wants?: (entry: string) => boolean) => Promise<ArchiveFiles>;
