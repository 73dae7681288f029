/*
 * Shows the current issue as one large tile, or a sign of waiting until there is one. The issue
 * comes from useCurrentIssue, its definition is looked up by the issue's id, and readTile turns
 * the cell's config into the form that PublicationView takes. A faulty configuration or a loading
 * error replaces the whole cell with a message.
 */
import { StyleSheet, View } from 'react-native';
import { useConfigEdition } from '@/config/accessors/configEdition';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { useAppSelector } from '@/store/hooks';
import { ViewWait } from '@/ui/kit/ViewWait';
import { checkPublicationConfig } from './current/checkPublicationConfig';
import { useCurrentIssue } from './current/useCurrentIssue';
import { MissingIssue } from './MissingIssue';
import { PublicationView } from './tile/PublicationView';

/** The tile's keys stand in the cell itself or in its block. The cell has drawn its padding. */
function readTile(config: GridCellConfig): PublicationTile {
  // The block has shorter names for two of the keys: publication stands for publicationtitle and
  // edition for editiontitle. If both places set a key, the one in the cell wins; the remaining
  // keys are read from the cell only.
  const { publication, edition, preview } = config.publicationConfig ?? {};
  return {
    publicationtitle: config.publicationtitle ?? publication,
    editiontitle: config.editiontitle ?? edition,
    pubdaytitle: config.pubdaytitle,
    preview: config.preview ?? preview,
    foldArea: config.foldArea,
    height: config.height,
    viewDefault: config.viewDefault,
    margin: config.margin,
  };
}

/** The edition of the day, which the home screen is about. */
export function GridPublication({ config, gridname, params }: GridCellProps) {
  const edition = useCurrentIssue();
  // Day and issue arrive separately, which gives three states: with both the tile is shown, with a
  // day alone just the sign of waiting, and without a day MissingIssue is added to that sign to
  // give the reason.
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const loadingError = useAppSelector(({ paperData }) => paperData.loadingError);
  // There may be no issue yet, so the lookup has to accept an undefined id; as a hook it can't be
  // put behind a condition.
  const definition = useConfigEdition(edition?.id);
  // A problem in the configuration comes first, and a loading error is shown only if there is
  // none.
  const problem = checkPublicationConfig(config.publicationConfig) ?? loadingError;

  if (problem) return <GridError message={problem} />;
  return (
    <View style={styles.fill}>
      {pubday && edition ? (
        <PublicationView
          editionInfo={edition}
          curPublDate={edition.publicationDay}
          defedition={definition}
          config={readTile(config)}
          isSingle
          isHorizontal={config.height !== undefined}
          gridname={gridname}
          mainTitle={params.name}
          showImage
          showProgress
        />
      ) : (
        <ViewWait />
      )}
      {pubday ? null : <MissingIssue />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
