import { type X2jOptions, XMLParser } from 'fast-xml-parser';

export type XmlOptions = X2jOptions;

/** Attributes under "attribute" of their element; texts stay texts, so that ids keep their leading zeros. */
const defaults: XmlOptions = {
  ignoreAttributes: false,
  attributesGroupName: 'attribute',
  attributeNamePrefix: '',
  parseTagValue: false,
  // Character references by number belong to XML itself.
  htmlEntities: true,
};

/**
 * An element that occurs more than once becomes a list. Options replace the defaults as a whole. A strict parser refuses
 * broken XML. The parser is big and the first screen does without it, so take it by `import()`.
 */
export const parseXml = (text: string, options: XmlOptions = defaults, isStrict = false): unknown =>
  new XMLParser(options).parse(text, isStrict);
