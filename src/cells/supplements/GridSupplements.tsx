/*
 * Shows the supplements of a grid cell, or a notice in their place. The config is checked first,
 * and only a valid one reaches the component that loads the data. From there the connection, the
 * loading state and the length of the list decide between a notice and the list. The list itself
 * is drawn as a carousel or as a scrolling view, and both open a supplement through the same
 * function.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import type { SupplementItem } from '@/foundation/records/supplement';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import { TitledCell } from '@/grid/components/TitledCell';
import type { GridCellProps } from '@/grid/gridParts';
import { FocusRender } from '@/navigation/FocusRender';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { NoConnection } from '@/ui/kit/NoConnection';
import { useActivityColor } from '@/ui/look/listingColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { findSupplementsFault } from './findSupplementsFault';
import { NothingThere } from './NothingThere';
import { SupplementsCarousel } from './SupplementsCarousel';
import { SupplementsScrollview } from './SupplementsScrollview';
import { useOpenSupplement } from './useOpenSupplement';
import { useSupplements } from './useSupplements';

/** Magazines and brochures that come with the main edition. */
export function GridSupplements({ config }: GridCellProps) {
  const fault = findSupplementsFault(config.supplementsConfig);
  // A missing config already yields a fault; the second test only lets the type checker know that
  // the config is there below.
  if (fault || !config.supplementsConfig) return <GridError message={`GridSupplements: ${fault}`} />;
  return <Supplements cell={config} config={config.supplementsConfig} />;
}

/**
 * A component of its own, so that its hooks run only with a checked config.
 */
function Supplements({ cell, config }: { cell: GridCellConfig; config: SupplementsCellConfig }) {
  const { supplements, isLoading } = useSupplements(config);
  // Compared with false, because an unknown state must not count as offline.
  const isOffline = useNetInfo()?.isInternetReachable === false;

  // Comes after the hooks, which have to run in every render. It also hides supplements that are
  // already loaded.
  if (isOffline) return <NoConnection />;
  const content = () => {
    // Undefined means that there is no list yet, or none at all once loading has ended; an empty
    // list is an answer and gets its own notice.
    if (!supplements) return isLoading ? <Loading /> : null;
    if (supplements.length === 0) return <NothingThere />;
    return <List supplements={supplements} config={config} mainTitle={cell.containerTitle?.text} />;
  };
  return (
    <FocusRender>
      <TitledCell title={cell.containerTitle}>{content()}</TitledCell>
    </FocusRender>
  );
}

type ListProps = { supplements: SupplementItem[]; config: SupplementsCellConfig; mainTitle: string | undefined };

function List({ supplements, config, mainTitle }: ListProps) {
  // Gets the whole list and the cell's title, not just the supplement that is pressed.
  const openSupplements = useOpenSupplement(supplements, mainTitle);
  // Hides the View of React Native within this function. Both choices take the same props.
  const View = config.scrollview?.enabled ? SupplementsScrollview : SupplementsCarousel;
  return <View supplements={supplements} config={config} openSupplements={openSupplements} />;
}

function Loading() {
  const { textColor: color } = useDefaultColors();
  return (
    <View style={styles.notice}>
      <ActivityIndicator color={useActivityColor()} />
      <Text style={[styles.loading, { color }]}>{locale('supplements.loading')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loading: { fontSize: 14, margin: 20, textAlign: 'center' },
});
