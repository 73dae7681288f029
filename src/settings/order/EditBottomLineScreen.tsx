/*
 * Lets the reader switch and reorder the tabs of the bottom bar. The list isn't kept here but
 * worked out on each render from the configured tabs, the stored arrangement and the device. A
 * switch or a move dispatches a whole new list, and the changed store brings the next render.
 * Restoring stores the default list and leaves the screen.
 */
import { useWindowDimensions, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setBottomLineConfig } from '@/store/slices/settingsReducer';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor } from '@/ui/look/listingColors';
import { useSettingsHeader } from '../useSettingsHeader';
import { moved, toggled } from './arrange';
import { getBottomList } from './getBottomList';
import { OrderList } from './OrderList';
import { OrderPage } from './OrderPage';

/** Which tabs the bar at the bottom shows, and in which order. Every change counts at once. */
export function EditBottomLineScreen({ navigation }: ScreenProps<'EditBottomLineScreen'>) {
  const dispatch = useAppDispatch();
  const tabbar = useConfig('tabbar');
  const stored = useAppSelector(({ settingsReducer }) => settingsReducer.bottomLineConfig);
  const { width, height } = useWindowDimensions();
  const device = { type: useDeviceType(), width, height };
  const backgroundColor = useListingAreaBgndColor();
  useSettingsHeader(navigation, locale('screen.title.bottomLineEdit'));
  // Without a configured tab bar the page has no rows, only its heading and the restore link.
  const list = tabbar ? getBottomList(tabbar, stored, device) : [];

  const toggle = (index: number) => {
    // If a is the only visible tab, switching it off leaves no visible entry in `next`, so the
    // list is stored as it was.
    const next = toggled(list, index);
    // Without any tab there would be no way on.
    dispatch(setBottomLineConfig(next.some(({ visible }) => visible) ? next : list));
  };
  const restore = () => {
    // With no stored arrangement to keep, the result is the named tabs in their configured order,
    // all visible.
    if (tabbar) dispatch(setBottomLineConfig(getBottomList(tabbar, undefined, device)));
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <View style={{ flex: 1, backgroundColor }} {...screenTestID('bottom_line')}>
      <OrderPage heading={locale('bottomLineSettings.title')} onRestore={restore}>
        {(onDrag) => (
          <OrderList
            entries={list}
            onToggle={toggle}
            onMove={(from, to) => dispatch(setBottomLineConfig(moved(list, from, to)))}
            onDrag={onDrag}
          />
        )}
      </OrderPage>
    </View>
  );
}
