/*
 * Renders the issue day as text that has no press handler, with an optional state icon beside it.
 * The icon is the one part that can react to a press, through the `onOpen` handed down to it.
 */
import { StyleSheet, View } from 'react-native';
import type { PublicationTile } from '@/config/formats/cells/publicationTile';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import type { IssuedEdition } from '@/foundation/records/edition';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import { PublicationStateIcon } from '../removal/PublicationStateIcon';
import { RowText } from './RowText';

type Props = {
  config: NonNullable<PublicationTile['pubdaytitle']>;
  editionInfo: IssuedEdition;
  onOpen: () => void;
};

/** A tile's issue day as a plain line. */
export function PublicationViewDtm({ config, editionInfo, onOpen }: Props) {
  const { publicationDay = '' } = editionInfo;
  // Without a configured format the day appears as it is stored, such as 2026-05-02. A missing day
  // stays an empty text and is not sent through the formatter.
  const text = config.format && publicationDay ? writeIssueDay(publicationDay, config.format) : publicationDay;
  return (
    <View style={[styles.row, getMarginStyles(config), getPaddingStyles(config)]}>
      <RowText config={{ ...config }} text={text} />
      {config.stateIcon ? (
        <PublicationStateIcon config={config.stateIcon} editionInfo={editionInfo} onOpen={onOpen} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
