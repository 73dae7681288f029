/*
 * Lists the configured editions as entries to press and marks the chosen ones. The cell's params
 * decide whose choice is edited: useEditionChoice gets a target built from them, or undefined, and
 * returns the current choice with the function that changes it. Nothing is stored in this
 * component itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { EditionSelectionConfig } from '@/config/formats/cells/editionSelection';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBorderStyles } from '@/config/look/borders';
import type { GridCellProps } from '@/grid/gridParts';
import { useAppSelector } from '@/store/hooks';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { EditionEntry } from './choice/EditionEntry';
import { useEditionChoice } from './choice/useEditionChoice';

/** Every edition to choose from: for the screen that has opened this one, else the reader's favourites. */
export function GridMultiEditionList({ config, params }: GridCellProps) {
  const block: EditionSelectionConfig = config.editionSelectionConfig ?? (config as object);
  const { screen, data } = params;
  // Both parts are needed: a screen without data, or with data that is empty or no string, gives
  // no target.
  const target = screen && typeof data === 'string' && data ? { screen, data } : undefined;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  // Several editions can be chosen only if the configuration says exactly true; a missing key
  // means a single choice.
  const { chosen, toggle } = useEditionChoice(target, block.multiSelection === true);
  return (
    <View style={[styles.cell, getJustifyStyles(block)]}>
      <ScrollView
        overScrollMode="never"
        style={[styles.list, { maxWidth: block.maxWidth }, getBorderStyles(customColors, block, scheme)]}
      >
        {editions.map((edition) => (
          <EditionEntry
            key={`${edition.paper}/${edition.name}`}
            config={block}
            edition={edition}
            isChosen={chosen.some(({ name }) => name === edition.name)}
            onPress={() => toggle(edition)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A ScrollView grows to fill its parent by default. With flexGrow 0 it is only as high as its
 * entries, which leaves room for the cell's justification to place it.
 */
const styles = StyleSheet.create({ cell: { flex: 1 }, list: { width: '100%', flexGrow: 0 } });
