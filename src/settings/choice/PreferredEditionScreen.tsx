/*
 * Lists the configured editions and passes the pressed one to `choosePreferredEdition`. The check
 * mark follows the store, so it moves once the preferred edition there has changed.
 */
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { choosePreferredEdition } from '@/store/choosePreferredEdition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useSettingsHeader } from '../useSettingsHeader';
import { useVisitLog } from '../useVisitLog';
import { ChoiceList } from './ChoiceList';

const log = applog.extend('PreferredEdition');

/** The edition that push messages are about. */
export function PreferredEditionScreen({ navigation }: ScreenProps<'PreferredEditionScreen'>) {
  const dispatch = useAppDispatch();
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const stored = useAppSelector(({ settingsReducer }) => settingsReducer.newsStandDefEdition);
  const main = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const color = useAppColorScheme() === 'dark' ? 'lightgreen' : 'green';
  useSettingsHeader(navigation, locale('screen.title.preferredEdition'));
  // Until a preference is stored, the main edition appears as chosen. The visit log below gets the
  // stored name alone, so this fallback isn't recorded as a choice.
  const chosen = (stored ?? main)?.name;
  useVisitLog('PreferredEdition', stored?.name);
  // Editions are matched by name, not by object identity, so a stored copy is still recognised.
  // The whole edition travels with its row because the action needs more than the key.
  const items = editions.map((edition) => ({
    key: edition.name,
    title: edition.title ?? edition.name,
    isChosen: edition.name === chosen,
    edition,
  }));
  return (
    <ChoiceList
      items={items}
      check={{ size: 18, color }}
      onChoose={({ edition }) => {
        log.info(`preferred edition: ${edition.name}`);
        dispatch(choosePreferredEdition(edition));
      }}
    />
  );
}
