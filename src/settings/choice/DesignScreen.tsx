/*
 * Offers the colour schemes from `designValueList` and stores the pressed one. The store is the
 * only place that holds the choice: the dispatch changes `colorScheme`, the selector redraws the
 * screen and the check moves.
 */
import { designValueList } from '@/config/look/designValueList';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setColorScheme } from '@/store/slices/settingsReducer';
import { useListingIconColor } from '@/ui/look/listingColors';
import { useSettingsHeader } from '../useSettingsHeader';
import { useVisitLog } from '../useVisitLog';
import { ChoiceList } from './ChoiceList';

const log = applog.extend('PreferredDesign');

/** Dark, light or as the device. */
export function DesignScreen({ navigation }: ScreenProps<'DesignScreen'>) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(({ settingsReducer }) => settingsReducer.colorScheme);
  const color = useListingIconColor();
  useSettingsHeader(navigation, locale('screen.title.design'));
  useVisitLog('PreferredDesign', chosen);
  // `label` is the value that is stored and compared, `title` the text shown. If the stored value
  // matches no label, no row is checked.
  const items = designValueList().map(({ label, title }) => ({ key: label, title, isChosen: label === chosen }));
  return (
    <ChoiceList
      items={items}
      check={{ size: 14, color }}
      onChoose={({ key }) => {
        log.info(`design: ${key}`);
        dispatch(setColorScheme(key));
      }}
    />
  );
}
