/*
 * Draws one stored edition as a row with the top of its cover, the configured texts and, if
 * configured, a delete button. The row holds no state and changes nothing itself: a press on the
 * content or on the button goes to the callbacks of its parent. Sizes come from the width of the
 * list and the configuration, and the rounding of the corners from the position in the list.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DownloadedEditionsConfig } from '@/config/formats/cells/settingsScreens';
import { dayjs } from '@/foundation/dayjs';
import { locale } from '@/foundation/texts/locale';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { PressArea } from '@/ui/kit/PressArea';
import { settingsTestID } from '@/ui/kit/testIds';
import { StyledIcon } from '../StyledIcon';
import { StyledText } from '../StyledText';
import { useElementStyles } from '../useElementStyles';
import { type LocalEditionEntry, writeSize } from './readLocalEditions';

type Props = {
  entry: LocalEditionEntry;
  /**
   * May be undefined. The row then has no texts and no delete button, but still opens on a press.
   */
  config: DownloadedEditionsConfig['item'];
  /** Room that the list has. */
  width: number;
  /**
   * Together with isLast this rounds the outer corners of the list. A single row is both first and
   * last and gets all four.
   */
  isFirst: boolean;
  isLast: boolean;
  onOpen: () => void;
  onDelete: () => void;
};

/** The upper half of a cover, with its own shape. */
function Thumbnail({ address, height }: { address: string; height: number }) {
  // The picture gets a 2:3 shape and is cut off by a box of half its height. A height of 120 gives
  // a picture of 80 by 120 in a box of 80 by 60. Without an address the empty box keeps the texts
  // aligned with the other rows.
  const width = height / 1.5;
  return (
    <View style={{ width, height: height / 2, overflow: 'hidden' }}>
      {address ? (
        <Picture
          source={documents.toUrl(address)}
          style={{ width, height }}
          contentFit="cover"
          contentPosition="top"
          cachePolicy="none"
          accessibilityLabel=""
        />
      ) : null}
    </View>
  );
}

/** A stored edition: opens on a press, and has a button that removes it. */
export function EditionRow({ entry, config, width, isFirst, isLast, onOpen, onDelete }: Props) {
  const look = useElementStyles();
  const isTablet = useDeviceType() === 'tablet';
  const { image, edition, pubday, size, deleteIcon, deleteText, maxWidth = 9999, circularRadius = 0 } = config ?? {};
  // The height of the whole cover, of which half is shown. A list 400 wide with no settings gives
  // 400 * 0.3 = 120; a maxHeight of 100 would cap it at 100. With || a configured 0 counts as not
  // set.
  const height = Math.min(image?.maxHeight || 9999, Math.min(width, maxWidth) * (image?.widthFactor || 0.3));
  const [top, bottom] = [isFirst ? circularRadius : 0, isLast ? circularRadius : 0];
  const corners = {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
  // The corners come after the configured box, so their radii win over its own. The icon inside
  // the delete button drops its margin and padding because the box around it is styled from the
  // same configuration.
  return (
    <View style={[styles.row, look.box({ ...config, border: undefined }), corners, { maxWidth }]}>
      <PressArea onPress={onOpen} style={styles.content} {...settingsTestID(`edition_${entry.index}`)}>
        <View style={look.box(image)}>
          <Thumbnail address={entry.preview} height={height} />
        </View>
        <View style={styles.texts}>
          {edition ? <StyledText element={edition} text={entry.editionTitle} /> : null}
          {pubday?.format ? (
            <StyledText element={pubday} text={dayjs(entry.publicationDay, 'YYYY-MM-DD').format(pubday.format)} />
          ) : null}
          {size ? <StyledText element={size} text={writeSize(entry.size)} /> : null}
        </View>
      </PressArea>
      {deleteIcon ? (
        <PressArea
          accessibilityLabel={`${locale('publications.titleRemoveEdition')}: ${entry.editionTitle}, ${entry.publicationDay}`}
          onPress={onDelete}
          style={styles.remove}
          {...settingsTestID(`edition_delete_${entry.index}`)}
        >
          {isTablet && deleteText ? <Text style={look.text(deleteText)}>{deleteText.text}</Text> : null}
          <View style={look.box(deleteIcon)}>
            <StyledIcon icon={{ ...deleteIcon, margin: undefined, padding: undefined }} />
          </View>
        </PressArea>
      ) : null}
    </View>
  );
}

/**
 * The row hides its overflow so that the cover and backgrounds are clipped at the rounded corners.
 */
const styles = StyleSheet.create({
  row: { width: '100%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
