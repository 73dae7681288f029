import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';

export type PublicationViewProps = {
  editionInfo: IssuedEdition;
  config: PublicationTile;
  /** The issue day that is shown and opened. */
  curPublDate: string;
  /** The edition whose title the edition row shows. */
  defedition?: EditionDefinition | IssuedEdition;
  /** The only tile of its cell, which it fits into. */
  isSingle?: boolean;
  fullWidth?: boolean;
  isHorizontal: boolean;
  showImage: boolean;
  showProgress?: boolean;
  /** Route and title of the screen that shows the tile. */
  gridname: string;
  mainTitle?: string;
  /** Place of the tile in its list. */
  itemIndex?: number;
};
