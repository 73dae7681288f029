import { useNavigation } from '@react-navigation/native';
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { toggleBookmark } from '@/article/bookmarks/changeBookmarks';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import type { SearchHit } from '@/foundation/records/search';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const log = applog.extend('search');

/** The route of a hit for readers who have yet to log in. It may travel through a web page, so it is short. */
const routeAfterLogin = ({ uuid, channel, title, edition, pubday, href }: SearchHit, editionAccess?: string) => ({
  name: 'ArticleScreen',
  params: {
    articleList: [{ uuid, channel, title, edition, pubday, href }],
    ...{ uuid, channel, title, pubday, editionAccess },
    isEpaperArticle: true,
    headerTitle: locale('global.section_screen_SearchScreen'),
    caller: { name: 'search' },
  },
  doWait: true,
});

/** Who may open the hits of the search screen: the readers of the main edition on the hit's day. */
export function useHitAccess() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const grants = useAppSelector(({ loginReducer }) => loginReducer.purchaselist);
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const freeeditions = useAppSelector(({ paperConfig }) => paperConfig.freeeditions);
  const mayOpen = (day: string | undefined) =>
    mainEdition !== undefined &&
    checkAccessForEdition(grants, mainEdition, dayjs(day).format(PUBDAY_FORMAT), freeeditions);

  /** Whether the hit may be opened; leads to the login otherwise. `day` is its day of publication, maybe with a time. */
  const checkHit = (hit: SearchHit, day: string | undefined): boolean => {
    if (!day) {
      log.error(`article ${hit.uuid} has not publication date, could not opened.`);
      return false;
    }
    if (mayOpen(day)) return true;
    void dispatch(handleAccessDenied(navigation, routeAfterLogin(hit, mainEdition?.name)));
    return false;
  };
  return { mayOpen, checkHit };
}

/** Opens hits in the article reader, which turns to the others. */
export function useOpenArticleHit(articleList: SearchHit[]) {
  const navigation = useNavigation<AppNavigation>();
  const { mayOpen, checkHit } = useHitAccess();
  const publicationList = useAppSelector(({ paperData }) => paperData.editions.publicationList);
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.name);

  return (hit: SearchHit, day?: string) => {
    if (!checkHit(hit, day ?? hit.pubday)) return;
    const { uuid, channel, title } = hit;
    const pubday = hit.pubday?.slice(0, 10);
    log.info(`open article with id ${uuid}`);
    navigation.navigate('ArticleScreen', {
      articleList: articleList.filter((entry) => entry.pubday && mayOpen(entry.pubday)),
      editionInfo: getEditionInfo(publicationList, mainEdition, pubday),
      ...{ channel, pubday, uuid, title },
      isEpaperArticle: true,
      doRoundPaging: true,
      headerTitle: locale('global.section_screen_SearchScreen'),
      caller: { name: 'search' },
    });
  };
}

/** Saves hits, and forgets them again. */
export function useBookmarkHit() {
  const dispatch = useAppDispatch();
  const { checkHit } = useHitAccess();
  return (hit: SearchHit, givenDay?: string) => {
    const day = givenDay ?? hit.pubday;
    if (!checkHit(hit, day)) return;
    const { uuid, title, channel, edition, href } = hit;
    void dispatch(toggleBookmark({ uuid, title, channel, pubday: day, edition, href }));
  };
}
