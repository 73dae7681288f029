import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useListingBorderColor } from '@/ui/look/listingColors';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useResultColors } from './useResultColors';

type Props = {
  cellHeight: number;
  children: ReactNode;
  onPressDelete?: () => void;
  onPressBookmark?: () => void;
  radius: number;
  /** Names the colours of the bookmark button. */
  itemConf: { archiveButtonColor?: unknown; archiveButtonIconColor?: unknown } | undefined;
  /** Of the bookmark button, in place of the configured one. */
  backgroundColor?: string;
};

type Button = { action: 'delete' | 'bookmark'; icon: string; color: string; iconColor: string; onPress: () => void };

const OPENS_AFTER = 10;
const ICON_SIZE = 20;

/**
 * Uncovers a button for deleting at the left and one for bookmarks at the right of a row. Both can be reached with a
 * keyboard, too; for screen readers on Android the row itself needs `rowActions`. In a list whose rows are used again
 * for other articles it needs the article as its key, or an open row stays open.
 */
export function ResultSwipeable({ cellHeight, children, radius, itemConf, ...props }: Props) {
  const { onPressDelete, onPressBookmark, backgroundColor } = props;
  const [isMoving, setIsMoving] = useState(false);
  const colors = useResultColors(itemConf);
  const borderColor = useListingBorderColor();
  const deleteColor = useColorFromConfig('bookmark.deleteButtonColor', 'red');
  const deleteIconColor = useColorFromConfig('bookmark.deleteButtonIconColor', '#fff');
  if (!onPressDelete && !onPressBookmark) return children;

  const drawFace = ({ action, icon, color, iconColor }: Button) => (
    <View
      style={{
        width: 60,
        height: cellHeight,
        paddingVertical: 4,
        ...(action === 'delete' ? { marginLeft: 8 } : { marginRight: 8 }),
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: color,
        borderRadius: radius,
        borderWidth: 1,
        borderColor,
      }}
    >
      <IconViewConfig name={icon} size={ICON_SIZE} color={iconColor} />
    </View>
  );
  const drawButton = (button: Button, row: SwipeableMethods) => (
    <PressArea
      accessibilityLabel={actionLabel(button.action)}
      onFocus={button.action === 'delete' ? row.openLeft : row.openRight}
      onBlur={row.close}
      onPress={() => {
        row.close();
        button.onPress();
      }}
      {...buttonTestID(`swipe_${button.action}`)}
    >
      {drawFace(button)}
    </PressArea>
  );
  const remove = onPressDelete && {
    action: 'delete' as const,
    icon: 'trash',
    color: deleteColor,
    iconColor: deleteIconColor,
    onPress: onPressDelete,
  };
  const bookmark = onPressBookmark && {
    action: 'bookmark' as const,
    icon: 'bookmark',
    color: backgroundColor || colors.unset,
    iconColor: colors.icon,
    onPress: onPressBookmark,
  };
  const startMoving = () => setIsMoving(true);
  const stopMoving = () => setIsMoving(false);
  return (
    <Swipeable
      friction={4}
      leftThreshold={OPENS_AFTER}
      rightThreshold={OPENS_AFTER}
      renderLeftActions={remove && (() => drawFace(remove))}
      // The layer of the right buttons lies over that of the left ones, unseen, and takes their touches.
      renderRightActions={(_progress, _translation, row) => (
        <>
          {bookmark ? drawButton(bookmark, row) : null}
          {remove ? <View style={styles.left}>{drawButton(remove, row)}</View> : null}
        </>
      )}
      onSwipeableOpenStartDrag={startMoving}
      onSwipeableCloseStartDrag={startMoving}
      onSwipeableOpen={stopMoving}
      onSwipeableClose={stopMoving}
    >
      {/* Browsers take a mouse that lets go of the row for a press. */}
      <View style={isMoving ? { pointerEvents: 'none' } : undefined}>{children}</View>
    </Swipeable>
  );
}

const actionLabel = (action: 'delete' | 'bookmark') =>
  locale(action === 'delete' ? 'bookmark.itemDeleteButtonText' : 'bookmark.title');

/** For the pressable part of a row: lets screen readers do without a swipe what its buttons do. */
export const rowActions = ({ onPressDelete, onPressBookmark }: Pick<Props, 'onPressDelete' | 'onPressBookmark'>) => ({
  accessibilityActions: [
    ...(onPressDelete ? [{ name: 'delete', label: actionLabel('delete') }] : []),
    ...(onPressBookmark ? [{ name: 'bookmark', label: actionLabel('bookmark') }] : []),
  ],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    nativeEvent.actionName === 'delete' ? onPressDelete?.() : onPressBookmark?.(),
});

const styles = StyleSheet.create({ left: { position: 'absolute', left: 0 } });
