import { isObject } from '@/foundation/deepMerge';

/** Where a document has lists, as dotted paths; "[]" stands for each entry of the list before it. */
export type DocumentLists = { records: string[]; texts: string[] };

type IsEntry = (value: unknown) => boolean;

const isText: IsEntry = (value) => typeof value === 'string';

/** Only what is wrong leaves; everything else stays the same object. */
function mend(node: unknown, [step, ...rest]: string[], isEntry: IsEntry): unknown {
  if (step === undefined) {
    if (!Array.isArray(node)) return undefined;
    return node.every(isEntry) ? node : node.filter(isEntry);
  }
  if (step === '[]') {
    if (!Array.isArray(node)) return node;
    const items = node.map((item) => mend(item, rest, isEntry));
    return items.every((item, index) => item === node[index]) ? node : items;
  }
  if (!isObject(node) || node[step] === undefined) return node;
  const member = mend(node[step], rest, isEntry);
  if (member === node[step]) return node;
  const { [step]: _wrong, ...others } = node;
  return member === undefined ? others : { ...others, [step]: member };
}

/**
 * The document without lists that are none, and without entries of another kind than their list holds. The app goes
 * through these lists to draw anything at all: one slip of the publisher in them would take it from every reader.
 */
export function withRightLists<Document>(document: Document, { records, texts }: DocumentLists): Document {
  const mendAll = (node: unknown, paths: string[], isEntry: IsEntry) =>
    paths.reduce((mended, path) => mend(mended, path.replaceAll('[]', '.[]').split('.'), isEntry), node);
  return mendAll(mendAll(document, records, isObject), texts, isText) as Document;
}
