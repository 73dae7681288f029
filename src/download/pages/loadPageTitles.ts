/*
 * Collects article titles for the pages that have an id and boxes, and puts them into the store in
 * one batch at the end. A page's titles come from its stored file if that is usable, else they are
 * built box by box and written for next time. Failures stay local: a box, a page or a file that
 * fails doesn't keep the others from getting their titles.
 */
import { getArticleTitle } from '@/backends/articles/articleTitles';
import type { ElementSetting } from '@/foundation/elementData';
import { applog } from '@/foundation/log/applog';
import { buildPageUriByPageFolder, getPubdayPageFolder } from '@/foundation/paths';
import type { ArticleTitle } from '@/foundation/records/article';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { batch } from '@/store/batch';
import { setPageData } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';

const log = applog.extend('editionFiles');

/** The titles of a page's file; nothing when there is none. */
export async function readPageTitles(file: string): Promise<ArticleTitle[] | undefined> {
  try {
    // A file without `titles` gives an empty list, which still counts as stored; one that can't be
    // read or parsed gives undefined, and the titles are built again.
    return JSON.parse(await documents.readText(file)).titles ?? [];
  } catch {
    return undefined;
  }
}

/** Gives every page of an edition the titles of its articles, and stores them in files of their own. */
export const loadPageTitles =
  (
    pubday: string,
    editionName: string,
    pages: PageEntry[],
    /** Pages whose stored titles no longer do. */
    renewed?: ReadonlySet<PageEntry>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const elementSettings = getState().article.config?.elementSettings as ElementSetting[] | undefined;
    const folder = getPubdayPageFolder(pubday, editionName);
    // A folder that can't be listed counts as empty, so every page is built anew.
    const present = new Set(await documents.list(folder).catch(() => []));
    const written = { ok: 0, failed: 0 };

    const titleOf = async (box: PageBox): Promise<ArticleTitle[]> => {
      try {
        const title = await getArticleTitle(box, pubday, editionName, elementSettings);
        // The box's uuid overrides any in the title, and the list of one or none lets `flat` drop
        // boxes without a title.
        return title ? [{ ...title, uuid: box.uuid }] : [];
      } catch (error) {
        log.error(`Error getting article title for ${box.uuid}: `, error);
        return [];
      }
    };

    const titlesOf = async (page: PageEntry): Promise<ArticleTitle[]> => {
      const { id, boxlist = [] } = page;
      const file = buildPageUriByPageFolder(folder, id, '.json');
      const isStored = present.has(`${id}.json`) && !renewed?.has(page);
      const stored = isStored ? await readPageTitles(file) : undefined;
      if (stored) {
        log.debug(`loadPageTitles: page file exists: ${file}`);
        return stored;
      }
      const titles = (await Promise.all(boxlist.filter(({ uuid }) => uuid).map(titleOf))).flat();
      // Without the article layout titles can't be told from other texts: such ones must not stay.
      if (titles.length === 0 || !elementSettings) return titles;
      try {
        await documents.write(file, JSON.stringify({ pubday, uuid: id, titles }));
        written.ok += 1;
      } catch (error) {
        written.failed += 1;
        log.error(`loadPageTitles, error writing file: ${file}: `, error);
      }
      // Also reached when writing failed: the store gets the titles, and only the file is lacking.
      return titles;
    };

    // Pages left out here get no dispatch, so whatever the store holds for them stays.
    const readable = pages.filter(({ id, boxlist }) => id && boxlist?.length);
    const results = await Promise.all(
      readable.map(async (page) => ({
        id: page.id,
        titles: await titlesOf(page).catch((error) => {
          log.error(`titles of page ${page.id}: `, error);
          return [];
        }),
      })),
    );
    log.info(`Loaded Page Titles: (${written.ok} files ok, ${written.failed} errors.`);
    batch(() => {
      for (const { id, titles } of results) dispatch(setPageData(pubday, id, titles));
    });
  };
