/*
 * Builds the address from which an article is fetched. The stylesheet and the configured channel
 * are put into an article's own address as well, if it has the places for them.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { getEpaperUrl } from '@/config/accessors/epaperUrl';
import type { ArticleRef } from '@/foundation/records/article';
import type { RootState } from '@/store/types';

/** The article's own address, or the configured one with the reader's ticket. */
export function selectArticleUrl(
  state: RootState,
  { uuid, href }: Pick<ArticleRef, 'uuid' | 'href'>,
  channel: string,
): string | undefined {
  const configured = () =>
    getEpaperUrl(
      selectConfig(state, 'epaper.servername'),
      selectConfig(state, 'servername'),
      state.loginReducer.plakorticket,
      selectConfig(state, 'epaper.article'),
    )
      ?.replace('<uuid>', () => encodeURIComponent(uuid))
      .replace('<channel>', () => encodeURIComponent(channel));
  const stylesheet = selectConfig(state, 'epaper.articleStylesheet') || 'online.xsl';
  // As a function, the replacement keeps a $ in the configured name literal.
  const url = (href || configured())?.replace('Folvex2Html', () => stylesheet);
  const articleChannel = selectConfig(state, 'epaper.articleChannel');
  // A channel right behind the question mark stays, since the pattern wants an ampersand before
  // it.
  return articleChannel ? url?.replace(/&channel=[^&]*/, () => `&channel=${articleChannel}`) : url;
}
