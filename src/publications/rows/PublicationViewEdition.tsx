/*
 * Shows an edition's title and an optional state icon inside one press area that leads to the
 * edition selection. Depending on the configured action, the selection opens as a navigation route
 * or through a flag in the session slice. A state icon without a press of its own lies within that
 * area, so touching it leads to the selection too.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import { openRoute } from '@/navigation/openRoute';
import { useAppDispatch } from '@/store/hooks';
import { setShowEditionSelection } from '@/store/slices/session';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { PublicationStateIcon } from '../removal/PublicationStateIcon';
import { getRowPlacement } from './getRowPlacement';
import { RowText } from './RowText';

type Props = {
  config: NonNullable<PublicationTile['editiontitle']>;
  /**
   * `TileContent` passes its `defedition` here, not the issue the other rows get. If that has no
   * `uuid`, the state icon cannot offer removal.
   */
  editionInfo: EditionDefinition | IssuedEdition | undefined;
  onOpen: () => void;
  width: number | undefined;
};

const OVERLAY = 'overlayEditionSelection';

/** A tile's edition, which leads to the choice of another one. */
export function PublicationViewEdition({ config, editionInfo, onOpen, width }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Not every member of the union declares `title`, hence the `in` check. Without a title the row
  // keeps its press area and merely lacks the text.
  const title = editionInfo && 'title' in editionInfo ? editionInfo.title : undefined;
  const chooseEdition = () => {
    // An unset or different action falls to the session flag; just this exact value takes the
    // route.
    if (config.action === OVERLAY) openRoute(navigation, OVERLAY, { name: '', main: true });
    else dispatch(setShowEditionSelection(true));
  };
  return (
    <PressArea
      onPress={chooseEdition}
      style={[styles.row, { width }, getMarginStyles(config), getPaddingStyles(config), getRowPlacement(config)]}
      {...editionTestID('title')}
    >
      {title ? <RowText config={config} text={title} /> : null}
      {config.stateIcon ? (
        <PublicationStateIcon config={config.stateIcon} editionInfo={editionInfo} onOpen={onOpen} />
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignSelf: 'center' } });
