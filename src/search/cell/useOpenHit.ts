/*
 * Provides the press handler for hits: it finds the hit's edition, checks the reader's access to
 * it, and then either opens the article or hands over to handleAccessDenied with the target
 * screen. Both ways share the same basic route params.
 */
import { useNavigation } from '@react-navigation/native';
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { applog } from '@/foundation/log/applog';
import type { SearchHit, SearchState } from '@/foundation/records/search';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { useAppStore } from '@/store/hooks';

const log = applog.extend('GridSearch');

/** Opens hits of a search cell in the article reader, which turns to the others. */
export function useOpenHit({ articleList = [], busy }: SearchState = {}) {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation<AppNavigation>();

  return (hit: SearchHit) => {
    // Presses are ignored while the search state is marked busy.
    if (busy) return;
    const { uuid, title, channel, pubday, edition } = hit;
    log.info(`open ${uuid} '${title}' of ${articleList.length}`);
    // Read at the time of the press, so a login or purchase since the last render counts.
    const { loginReducer, paperConfig, settingsReducer } = getState();
    // Hits of some servers don't tell their edition.
    const definition = edition
      ? (getConfigEdition(paperConfig.editions, edition) ?? { name: edition })
      : settingsReducer.mainEdition;
    const place = {
      ...{ channel, pubday, title, uuid },
      caller: { name: 'search' },
      headerTitle: locale('global.section_screen_SearchScreen'),
    };
    // Without a definition there is nothing to check, and the hit is treated as not accessible.
    const hasAccess =
      definition && checkAccessForEdition(loginReducer.purchaselist, definition, pubday, paperConfig.freeeditions);
    if (hasAccess) {
      navigation.navigate('ArticleScreen', { ...place, articleList, doRoundPaging: true });
      return;
    }
    // Here the reader gets only the pressed hit, not the whole list to page through.
    const params = { ...place, articleList: [hit], editionAccess: definition?.name };
    void dispatch(handleAccessDenied(navigation, { name: 'ArticleScreen', params, doWait: true }));
  };
}
