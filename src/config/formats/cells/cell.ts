import { type Static, type TSchema, Type } from '@sinclair/typebox';
import { closed, describe, type FormatDescription, format, open, reference, validateSchema } from '../schema';
import { type CellContentType, containerTitle } from '../shared';
import { gridBookmarklist } from './bookmarkCell';
import { cellKeys } from './cellKeys';
import { cellSubformats } from './cellSubformats';
import { gridClose } from './closeCell';
import { gridEditionSelection } from './editionSelection';
import { filteredPublicationList } from './filteredPublicationList';
import { gridLink, type LinkConfig } from './linkCell';
import { gridPreviewlist } from './previewList';
import { gridPublicationList } from './publicationCell';
import { gridSectionlist } from './sectionList';

const cellWithoutCells = closed(cellKeys);

/** The grid inside a "grid" cell. */
export type NestedGrid = Pick<GridCellConfig, 'columns' | 'rows' | 'gridSpacing' | 'aspects' | 'cells'>;

/**
 * One cell of a grid page. Its content type says which of the keys count. Some kinds may do without a block of their
 * own and have its keys in the cell itself:
 *
 *   const close: CloseCellConfig = cell.closeConfig ?? (cell as object);
 */
export type GridCellConfig = Static<typeof cellWithoutCells> & {
  cells?: GridCellConfig[];
  /** The grid of a "grid" cell, or the link of a "link" or "loginButton" cell. */
  config?: NestedGrid & LinkConfig;
};

const gridCell = format(
  '/SchemaCell',
  closed(
    {
      ...cellKeys,
      cells: Type.Array(reference<GridCellConfig>('/SchemaCell')),
      config: Type.Unsafe<NestedGrid & LinkConfig>(open({})),
    },
    ['x', 'y', 'columns', 'rows', 'contentType'],
  ),
);

export const getSchema = () => describe(gridCell, cellSubformats);

/** Kinds that take the cell itself for their block when it is missing. */
const replaceableBlocks: Partial<Record<CellContentType, { key: keyof typeof cellKeys; block: TSchema }>> = {
  bookmarkList: { key: 'bookmarklistConfig', block: gridBookmarklist },
  close: { key: 'closeConfig', block: gridClose },
  favPublicationList: { key: 'publicationListConfig', block: gridPublicationList },
  filteredPublicationList: { key: 'filteredPublicationListConfig', block: filteredPublicationList },
  link: { key: 'linkConfig', block: gridLink },
  loginButton: { key: 'linkConfig', block: gridLink },
  multiEditionList: { key: 'editionSelectionConfig', block: gridEditionSelection },
  previewList: { key: 'previewlistConfig', block: gridPreviewlist },
  sectionList: { key: 'sectionlistConfig', block: gridSectionlist },
  text: { key: 'containerTitle', block: containerTitle },
};

const descriptions = new Map<TSchema | undefined, FormatDescription>();

/** The format of a cell that may also hold the keys of a block. */
function describeWith(block: TSchema | undefined): FormatDescription {
  let description = descriptions.get(block);
  if (!description) {
    const cell = { ...gridCell, properties: { ...gridCell.properties, ...block?.properties } };
    description = describe(cell, cellSubformats);
    descriptions.set(block, description);
  }
  return description;
}

/** Cells inside the cell are left out: they are checked when they are drawn themselves. */
export function validateCell({ cells, ...cell }: GridCellConfig, label: string): void {
  const replaceable = cell.contentType && replaceableBlocks[cell.contentType];
  const missing = replaceable && !cell[replaceable.key];
  validateSchema(cell, label, describeWith(missing ? replaceable.block : undefined));
}
