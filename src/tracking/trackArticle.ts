/*
 * Turns the reading of an article into one tracking event in one of two forms. With trackValues
 * and trackTypes configured, the publisher's labels are filled by trackScreenConfig; otherwise
 * trackScreen queues a fixed screen name with the details. A breadcrumb is left in both cases.
 */
import { buildArticleTitle } from '@/backends/articles/articleTitles';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { dayjs } from '@/foundation/dayjs';
import type { ElementSetting } from '@/foundation/elementData';
import { filterHtmlText } from '@/foundation/html';
import type { ArticleRef } from '@/foundation/records/article';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { AppDispatch } from '@/store/types';
import { trackScreen } from './trackScreen';
import { type TrackValue, trackScreenConfig } from './trackScreenConfig';
import { upscoreInfo } from './upscoreInfo';

type Analytics = {
  trackValues?: readonly TrackValue[];
  trackTypes?: readonly { name?: string; value?: string }[];
};

/** Reports how long an article was read and how much of it was seen. */
export function trackArticle(
  article: Partial<ArticleRef>,
  elementSettings: ElementSetting[] | undefined,
  analytics: Analytics | undefined,
  newspaperName: string | undefined,
  edition: EditionDefinition | string | undefined,
  pageNo: string | number | undefined,
  timeSpent: number,
  articleSeen: number,
  dispatch: AppDispatch,
): void {
  const { uuid, name, pubday, href, section } = article;
  const title = filterHtmlText(article.title) || buildArticleTitle(article, elementSettings);
  const { trackValues, trackTypes } = analytics ?? {};
  // An edition given as plain text serves as both its own name and title.
  const definition = typeof edition === 'string' ? { name: edition, title: edition } : edition;
  if (trackValues && trackTypes) {
    const type = trackTypes.find((entry) => entry.name === 'article')?.value;
    // The keys are the field names that trackScreenConfig looks up for its placeholders. A page
    // number of 0 becomes "-" like a missing one.
    const info = {
      object: newspaperName,
      edition: typeof edition === 'string' ? edition : edition?.shortname || edition?.name,
      // A bare date is midnight UTC for Date, as it has to be here.
      publdate: pubday && dayjs(new Date(pubday)).format(),
      artid: uuid || '-',
      type,
      pageno: pageNo || '-',
      timeSpent,
      articleSeen,
    };
    // Without a configured type for articles nothing is queued; the fixed form doesn't step in.
    if (type) void dispatch(trackScreenConfig(trackValues, 'ArticleView', info));
  } else {
    const info = { id: uuid, name: name || '-', pubday: pubday || '-', title: title || '-', timeSpent, articleSeen };
    const screenName = `ArticleView | ${pubday || '-'} | ${title || name} | ${uuid}`;
    const seen = upscoreInfo({
      url: href,
      id: uuid,
      type: 'article',
      section,
      editionTitle: definition?.title,
      pubday: pubday?.slice(0, 10) ?? '',
    });
    // The details are nested under "article" because upscoreBody searches the values of
    // messageInfo for an element and reads upscoreInfo, title and timeSpent from it.
    void dispatch(trackScreen('ArticleView', screenName, { article: { ...info, upscoreInfo: seen } }));
  }
  addBreadcrumb('article', `open article: ${pubday}/${uuid}/${title}/${timeSpent} secs/${articleSeen}%`);
}
