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

/** An element that occurs more than once becomes a list. Options replace the defaults as a whole. */
export const parseXml = (text: string, options: XmlOptions = defaults): unknown => new XMLParser(options).parse(text);
