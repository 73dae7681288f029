export type Digests = {
  /** Hexadecimal digest of the text's UTF-8 bytes, lower case. */
  sha1(text: string): Promise<string>;
  sha256(text: string): Promise<string>;
  md5(text: string): Promise<string>;
  /** Base64 of the raw SHA-256 digest. */
  sha256Base64(text: string): Promise<string>;
};
