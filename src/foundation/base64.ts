/** Base64 of the text's UTF-8 bytes. */
export const base64EncodeUnicode = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));
