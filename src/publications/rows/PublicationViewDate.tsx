/*
 * Lays out the issue day and an optional state icon side by side. The two are siblings, so a press
 * on the icon does not open the calendar; the date sets a flag in the session slice, while the
 * icon gets `onOpen` from the tile.
 */
import { StyleSheet, View } from 'react-native';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getMarginWithHeightStyles } from '@/config/look/texts';
import type { IssuedEdition } from '@/foundation/records/edition';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import { useAppDispatch } from '@/store/hooks';
import { setShowCalendar } from '@/store/slices/session';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { PublicationStateIcon } from '../removal/PublicationStateIcon';
import { getRowPlacement } from './getRowPlacement';
import { RowText } from './RowText';

type Props = {
  config: NonNullable<PublicationTile['publicationtitle']>;
  editionInfo: IssuedEdition;
  onOpen: () => void;
  /**
   * Undefined until the tile has been measured; the row is then as wide as its content.
   */
  width: number | undefined;
};

/** A tile's issue day, which leads to the calendar. */
export function PublicationViewDate({ config, editionInfo, onOpen, width }: Props) {
  const dispatch = useAppDispatch();
  const { publicationDay } = editionInfo;
  // Later entries override earlier ones, so configured margins and placement win over the base row
  // and the width.
  const style = [styles.row, { width }, getMarginWithHeightStyles(config, 1), getRowPlacement(config)];
  return (
    <View style={style}>
      {publicationDay ? (
        <PressArea size={20} onPress={() => dispatch(setShowCalendar(true))} {...editionTestID('date')}>
          <RowText config={config} text={writeIssueDay(publicationDay, config.format)} />
        </PressArea>
      ) : null}
      {config.stateIcon ? (
        <PublicationStateIcon config={config.stateIcon} editionInfo={editionInfo} onOpen={onOpen} />
      ) : null}
    </View>
  );
}

/**
 * `alignSelf` centres the row itself in the tile, and `getRowPlacement` arranges the content
 * within it: a row 200 wide in a space of 300 starts at 50.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignSelf: 'center' } });
