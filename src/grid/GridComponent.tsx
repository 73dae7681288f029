/*
 * Looks up the component for a cell's content type in the table from GridPartsContext and draws it
 * within a CellBoundary. A missing or unknown type gives an error notice in place of the cell.
 */
import { useContext } from 'react';
import { CellBoundary } from './components/CellBoundary';
import { GridError } from './components/GridError';
import { type GridCellProps, GridPartsContext } from './gridParts';

/** The cell of a content type. */
export function GridComponent(props: GridCellProps) {
  const { cellTypes } = useContext(GridPartsContext);
  const { contentType } = props.config;
  // Own keys alone count: a type named "toString" would otherwise find the function that every
  // plain object inherits.
  const Cell = contentType && Object.hasOwn(cellTypes, contentType) ? cellTypes[contentType] : undefined;
  if (!Cell) return <GridError message={`Nicht unterstützter Inhaltstyp: ${contentType}`} />;
  return (
    <CellBoundary name={`${contentType}`} config={props.config}>
      <Cell {...props} />
    </CellBoundary>
  );
}
