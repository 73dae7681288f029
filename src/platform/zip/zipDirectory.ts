/** Where an entry's data lies in the archive. */
export type ZipEntry = {
  name: string;
  isFolder: boolean;
  isCompressed: boolean;
  /**
   * The number of bytes to read from the archive, while `size` is the length after unpacking. They
   * differ for compressed entries.
   */
  compressedSize: number;
  size: number;
  /**
   * Checksum of the unpacked content, which `inflateEntry` compares with its own.
   */
  crc: number;
  /** Of the entry's own header, which stands before its data. */
  headerAt: number;
};

/**
 * May answer at once or with a promise, so callers have to await it.
 */
export type ReadBytes = (at: number, length: number) => Promise<Uint8Array> | Uint8Array;

/**
 * Lengths of the fixed parts only. Names, extra fields and comments come after them and vary in
 * length.
 */
const END_SIZE = 22;
const ENTRY_SIZE = 46;
const HEADER_SIZE = 30;

/**
 * Passes on the offset because the bytes may be a part of a larger buffer, as those from
 * `readFiles` are.
 */
const view = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
const damaged = (what: string) => new Error(`Damaged zip archive: ${what}`);

/** Lists the archive's entries. Archives above 4 GB or 65,535 entries aren't supported. */
export async function readZipDirectory(size: number, read: ReadBytes): Promise<ZipEntry[]> {
  // The end record is followed by a comment of up to 65,535 bytes.
  const tailSize = Math.min(size, END_SIZE + 0xffff);
  const tail = view(await read(size - tailSize, tailSize));
  // Searches backwards from the last place where the record fits. In a file of 100 bytes with a
  // comment of 3, it starts at 78 and finds the record at 75. A file shorter than the record
  // starts below zero and is rejected.
  let end = tailSize - END_SIZE;
  while (end >= 0 && tail.getUint32(end, true) !== 0x06054b50) end--;
  if (end < 0) throw damaged('no directory');

  const count = tail.getUint16(end + 10, true);
  const directorySize = tail.getUint32(end + 12, true);
  const directoryAt = tail.getUint32(end + 16, true);
  // Checked before the read, so that false numbers can't ask for bytes beyond the archive.
  if (directoryAt + directorySize > size) throw damaged('its directory is cut off');
  const bytes = await read(directoryAt, directorySize);
  const directory = view(bytes);

  const entries: ZipEntry[] = [];
  let at = 0;
  while (entries.length < count) {
    // The length is checked first, as reading a number past the view's end would throw a
    // RangeError instead of this message.
    if (at + ENTRY_SIZE > bytes.length || directory.getUint32(at, true) !== 0x02014b50) throw damaged('directory');
    const nameLength = directory.getUint16(at + 28, true);
    const method = directory.getUint16(at + 10, true);
    const name = new TextDecoder().decode(bytes.subarray(at + ENTRY_SIZE, at + ENTRY_SIZE + nameLength));
    if (directory.getUint16(at + 8, true) & 1) throw new Error(`Encrypted zip entry: ${name}`);
    if (method !== 0 && method !== 8) throw new Error(`Unknown compression of zip entry: ${name}`);
    entries.push({
      name,
      isFolder: name.endsWith('/'),
      isCompressed: method === 8,
      crc: directory.getUint32(at + 16, true),
      compressedSize: directory.getUint32(at + 20, true),
      size: directory.getUint32(at + 24, true),
      headerAt: directory.getUint32(at + 42, true),
    });
    // Steps over the name, the extra field and the comment. An entry with a name of 8 bytes and
    // neither of the others is 54 bytes long.
    at += ENTRY_SIZE + nameLength + directory.getUint16(at + 30, true) + directory.getUint16(at + 32, true);
  }
  return entries;
}

export async function findZipData(entry: ZipEntry, size: number, read: ReadBytes): Promise<number> {
  if (entry.headerAt + HEADER_SIZE > size) throw damaged(entry.name);
  const header = view(await read(entry.headerAt, HEADER_SIZE));
  if (header.getUint32(0, true) !== 0x04034b50) throw damaged(entry.name);
  // The extra field here may differ in length from the one in the directory, so the lengths come
  // from this header. With the header at 100, a name of 8 bytes and an extra field of 4, the data
  // starts at 142.
  const at = entry.headerAt + HEADER_SIZE + header.getUint16(26, true) + header.getUint16(28, true);
  if (at + entry.compressedSize > size) throw damaged(entry.name);
  return at;
}
