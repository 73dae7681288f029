import { Suspense, useContext } from 'react';
import { CellBoundary } from './components/CellBoundary';
import { GridError } from './components/GridError';
import { type GridCellProps, GridPartsContext } from './gridParts';

/** The cell of a content type. */
export function GridComponent(props: GridCellProps) {
  const { cellTypes } = useContext(GridPartsContext);
  const { contentType } = props.config;
  const Cell = contentType && Object.hasOwn(cellTypes, contentType) ? cellTypes[contentType] : undefined;
  if (!Cell) return <GridError message={`Nicht unterstützter Inhaltstyp: ${contentType}`} />;
  return (
    <CellBoundary name={`${contentType}`} config={props.config}>
      {/* The code of rare cells comes when they are first drawn. */}
      <Suspense fallback={null}>
        <Cell {...props} />
      </Suspense>
    </CellBoundary>
  );
}
