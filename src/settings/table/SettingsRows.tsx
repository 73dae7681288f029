/*
 * Turns a list of configured elements into rows by looking up the view for each element's type.
 * Each view gets its whole element as `config`. A container hands its own elements back to the
 * same function, so boxes can be nested.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { Separator } from '../Separator';
import { useElementStyles } from '../useElementStyles';
import { TableCellButton } from './TableCellButton';
import { TableCellOption } from './TableCellOption';
import { TableCellOptionNumber } from './TableCellOptionNumber';
import { TableCellSelect } from './TableCellSelect';
import { TableCellService } from './TableCellService';
import { TableCellSwitch } from './TableCellSwitch';
import { TableCellTitle } from './TableCellTitle';

type RowProps = { config: SettingsElement };

/**
 * Fits `Separator`, which gets just one part of the element, to the props that the map requires.
 */
const TableCellSeparator = ({ config }: RowProps) => <Separator config={config.separator} />;

/** Rows in a box of their own. */
function TableCellContainer({ config }: RowProps) {
  const look = useElementStyles();
  return (
    <View style={look.box(config, '#fff')}>
      <SettingsRows elements={config.elements} />
    </View>
  );
}

/** The view of each type of row. */
const tableMap: Record<NonNullable<SettingsElement['type']>, ComponentType<RowProps>> = {
  celltitle: TableCellTitle,
  cellselect: TableCellSelect,
  cellservice: TableCellService,
  cellseparator: TableCellSeparator,
  cellswitch: TableCellSwitch,
  cellbutton: TableCellButton,
  celloption: TableCellOption,
  celloptionnumber: TableCellOptionNumber,
  cellcontainer: TableCellContainer,
};

/** The rows in their order. Of an unknown type nothing is drawn. */
export function SettingsRows({ elements }: { elements: SettingsElement[] | undefined }) {
  // Also ends the nesting, when a container has no elements.
  if (!Array.isArray(elements)) return null;
  return elements.map((element, index) => {
    const type = element?.type;
    // `Object.hasOwn` keeps out inherited names: a type such as "toString" would otherwise find a
    // function of the prototype and be drawn as a component.
    const Row = type && Object.hasOwn(tableMap, type) ? tableMap[type] : undefined;
    // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
    return Row ? <Row key={index} config={element} /> : null;
  });
}
