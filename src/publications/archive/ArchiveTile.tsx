import { View } from 'react-native';
import type { FilteredPublicationListConfig } from '@/config/formats/cells/filteredPublicationList';
import { PAGE_SHAPE } from '../picture/NoCover';
import { PublicationView } from '../tile/PublicationView';
import type { FilteredEditionEntry } from './archiveRows';
import { EditionFilesystemOptions } from './EditionFilesystemOptions';

type Props = {
  entry: FilteredEditionEntry;
  itemIndex: number;
  width: number;
  config: FilteredPublicationListConfig;
  gridname: string;
  mainTitle: string | undefined;
  /** Offered below the tile. */
  onDelete: (() => void) | undefined;
};

/** An edition in the archive. */
export const ArchiveTile = ({ entry, itemIndex, width, config, gridname, mainTitle, onDelete }: Props) => (
  // The height of a page from the start, or the list would fetch the covers of far too many rows.
  <View style={{ width, minHeight: width * PAGE_SHAPE }} testID={`test_edition_item_${itemIndex}`}>
    <PublicationView
      editionInfo={entry}
      defedition={entry}
      curPublDate={entry.publicationDay}
      config={config.element ?? {}}
      isHorizontal={config.scrolldirection !== 'vertical'}
      gridname={gridname}
      mainTitle={mainTitle}
      itemIndex={itemIndex}
      fullWidth
      showImage
      showProgress
    />
    {onDelete ? <EditionFilesystemOptions config={config.delete} itemIndex={itemIndex} onDelete={onDelete} /> : null}
  </View>
);
