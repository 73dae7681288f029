import { StyleSheet, Text, View } from 'react-native';
import { useConfigEdition } from '@/config/accessors/configEdition';
import type { GridCellConfig } from '@/config/formats/cell';
import type { PublicationTile } from '@/config/formats/publicationTile';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { useAppSelector } from '@/store/hooks';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useListingLabelColor } from '@/ui/look/listingColors';
import { checkPublicationConfig } from './current/checkPublicationConfig';
import { useCurrentIssue } from './current/useCurrentIssue';
import { PublicationView } from './tile/PublicationView';

/** The tile's keys stand in the cell itself or in its block. The cell has drawn its padding. */
function readTile(config: GridCellConfig): PublicationTile {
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

function Notice({ text }: { text: string }) {
  const color = useListingLabelColor();
  return (
    <View style={styles.notice} accessibilityLiveRegion="polite">
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

/** The edition of the day, which the home screen is about. */
export function GridPublication({ config, gridname, params }: GridCellProps) {
  const edition = useCurrentIssue();
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  // Before the first list nobody knows.
  const isListKnown = useAppSelector(({ paperData }) => paperData.editions.publicationList !== undefined);
  const loadingError = useAppSelector(({ paperData }) => paperData.loadingError);
  const arePapersMissing = useAppSelector(
    ({ paperConfig }) => paperConfig.editions.length === 0 && Boolean(paperConfig.loadingError),
  );
  const definition = useConfigEdition(edition?.id);
  const problem = checkPublicationConfig(config.publicationConfig) ?? loadingError;

  if (problem) return <GridError message={problem} />;
  return (
    <View style={styles.fill}>
      {pubday && edition ? (
        <PublicationView
          editionInfo={edition}
          curPublDate={pubday}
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
      {arePapersMissing ? <Notice text={`${locale('shell.papersMissing')}\n${locale('shell.tryingAgain')}`} /> : null}
      {pubday || !isListKnown || arePapersMissing ? null : <Notice text={locale('publications.notavailable')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { position: 'absolute', left: 0, right: 0, bottom: '25%' },
  text: { fontSize: 20, fontStyle: 'italic', textAlign: 'center' },
});
