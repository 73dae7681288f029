/*
 * Edits the stored pages of one paged screen, which the route names. The list is taken from the
 * store when the screen opens, and switches and moves then change only the local state. On leaving
 * it is stored, provided that it differs from the one at the start. Restoring clears the stored
 * list instead and must keep the leave handler from writing the local one.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSectionList } from '@/store/slices/settingsReducer';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { useOnLeave } from '../useOnLeave';
import { useSettingsHeader } from '../useSettingsHeader';
import { moved, toggled } from './arrange';
import { OrderList } from './OrderList';
import { OrderPage } from './OrderPage';

const log = applog.extend('TickerChannelList');

/** Which pages a paged screen shows, and in which order. It changes when the reader has left. */
export function TickerOrderScreen({ navigation, route }: ScreenProps<'TickerOrderScreen'>) {
  const { name = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ settingsReducer }) => settingsReducer.sectionList?.[name]);
  // State without a setter, so it stays the list from the opening even when the store changes;
  // leaving compares against it.
  const [before] = useState(stored ?? []);
  const [list, setList] = useState(before);
  // A ref can be read right after it is set, without waiting for another render.
  const isRestored = useRef(false);
  const backgroundColor = useListingMainBgndColor();
  useSettingsHeader(
    navigation,
    locale('global.section_screen_TickerOrderScreen'),
    name.slice(0, 1).toUpperCase() + name.slice(1),
  );
  useOnLeave(() => {
    // Compared by content, not identity: an entry switched off and on again is a new object, yet
    // counts as unchanged.
    if (!isRestored.current && !deepEqual(list, before)) dispatch(setSectionList(list, name));
  });

  const restore = () => {
    log.info('remove user defined section list.');
    // Must come before `goBack`, since leaving would otherwise store the edited list again and
    // undo the reset.
    isRestored.current = true;
    dispatch(setSectionList(undefined, name));
    navigation.goBack();
  };
  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('section_order')}>
      <View style={styles.area}>
        <OrderPage heading={locale('sectionSettings.title')} onRestore={restore}>
          {(onDrag) =>
            list.length > 0 ? (
              <OrderList
                entries={list}
                onToggle={(index) => setList(toggled(list, index))}
                onMove={(from, to) => setList(moved(list, from, to))}
                onDrag={onDrag}
              />
            ) : null
          }
        </OrderPage>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingTop: 12, paddingHorizontal: 8 },
  area: { flex: 1, width: '100%', maxWidth: 800, borderRadius: 5, overflow: 'hidden' },
});
