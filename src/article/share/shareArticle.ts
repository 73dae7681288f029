/*
 * Reads an article from its file, builds an HTML document from it, and hands that on either as a
 * PDF or as an HTML file. The texts and the configuration are settled first, then the pictures are
 * embedded as base64 data, then the temporary file is written and shared. If writing fails, the
 * share goes ahead with texts and link alone. The temporary file is removed at the end whatever
 * the outcome.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import type { ArticleConfig } from '@/config/formats/articleConfig';
import { type ColorScheme, getColorFromConfig } from '@/config/look/colors';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { elementDataByName } from '@/foundation/elementData';
import { filterHtmlText } from '@/foundation/html';
import { buildImageBase64Data } from '@/foundation/imageData';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFileUri, getTempFolder } from '@/foundation/paths';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import { printToPdf } from '@/platform/printing';
import { share, shareFile } from '@/platform/share';
import { createUuid } from '@/platform/uuid';
import type { AppThunk, RootState } from '@/store/types';
import { selectArticleConfig } from '../articleConfig';
import type { ArticleImageEntry } from '../page/listArticleImages';
import { readArticleFile } from '../page/loadArticle';
import { buildShareHtml, type SharePictures } from './shareHtml';

const log = applog.extend('ShareButton');

const MARGIN = 20;

type Options = {
  article: ArticleRef;
  imageList: ArticleImageEntry[] | undefined;
  pubDateFormat: string;
  scheme: ColorScheme;
};

/** What goes along with the file. */
export function getShareTexts(article: ArticleObject, { share: settings, elementSettings }: ArticleConfig) {
  const texts = settings?.typeSettings?.find(({ type }) => type === 'default');
  if (!texts) log.warn('unknown share type default');
  const title = elementDataByName(article, elementSettings, 'title');
  // The replacement is a function so that a title containing `$&` or `$1` is inserted as it
  // stands; in a plain string these would be read as patterns.
  const subject = (texts?.subject ?? '').replaceAll('%SUBJECT%', () => (typeof title === 'string' ? title : ''));
  // Header and footer are joined without a separator, so any gap between them has to be part of
  // the configured texts.
  const text = (texts?.headerText ?? '') + (texts?.footerText ?? '');
  return { title: filterHtmlText(subject) ?? '', text, url: settings?.url };
}

async function readLogo(
  state: RootState,
  reference: string | undefined,
  scheme: ColorScheme,
): Promise<SharePictures['logo']> {
  // A logo configured for sharing goes before that of the title bar. Without a file or its data
  // the result is undefined, and the document is built without a logo.
  const file = buildLocalStaticFileUri(selectGlobalUrl(state, reference || selectConfig(state, 'titlebar.logo')?.url));
  const url = file && (await buildImageBase64Data(file, file));
  if (!url) return undefined;
  const color = selectConfig(state, 'commonGui.customBackgroundColor');
  return { url, backgroundColor: getColorFromConfig(selectConfig(state, 'customColors') as never, color, scheme) };
}

/**
 * Only the first image is used. A missing or empty list leaves `first` undefined, and nothing is
 * read.
 */
async function readImage([first]: ArticleImageEntry[] = []): Promise<SharePictures['image']> {
  const url = first && (await buildImageBase64Data(first.url, first.url, 'jpg'));
  return url ? { url, subtitle: first.subtitle } : undefined;
}

/** The title as the name of a file. */
const toFileName = (title: string) =>
  title
    .replace(/[\\/:*?"<>|\p{Cc}]/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim()
    .slice(0, 80)
    // The cut may leave half an emoji, which no address can hold.
    .replace(/\p{Cs}/gu, '');

/** Hands an article on as a page to print, or as the page itself. Without a file there are still its texts and link. */
export const shareArticle =
  ({ imageList, pubDateFormat, scheme, article: reference }: Options): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    // Taken once before the first wait, so configuration, logo and colours all come from the same
    // state.
    const state = getState();
    const config = selectArticleConfig(state);
    const article = await readArticleFile(reference);
    if (!article || !config) {
      log.error(`could not read article: ${reference.uuid}`);
      return;
    }
    log.info('share view called.');
    const { title, text, url } = getShareTexts(article, config);
    const isPage = config.share?.type === 'deeplink';
    // A fresh uuid keeps two shares from writing to the same file. The name that the receiver sees
    // is made separately from the title.
    const file = `${getTempFolder()}${createUuid()}.${isPage ? 'html' : 'pdf'}`;
    try {
      // Both pictures load side by side; the HTML page does without a logo.
      const [logo, image] = await Promise.all([
        isPage ? undefined : readLogo(state, config.share?.logo, scheme),
        readImage(imageList),
      ]);
      const html = buildShareHtml({ article, config, pubDateFormat, logo, image });
      // An undefined margin is the sign for `writeFile` to store HTML. For a PDF, a padding of 0
      // counts as not configured and becomes 20.
      const hasFile = await writeFile(file, html, isPage ? undefined : config.share?.paddingPage || MARGIN);
      // "Tor: 3/2!" becomes "Tor 3 2!.pdf", while a title with nothing left after cleaning becomes
      // "Artikel.pdf".
      const name = `${toFileName(title) || 'Artikel'}.${isPage ? 'html' : 'pdf'}`;
      const type = isPage ? 'text/html' : 'application/pdf';
      // Empty parts are dropped, so a text without a link gets no trailing blank lines. The link
      // travels inside the message here because `shareFile` is given no separate one.
      const message = [text, url].filter(Boolean).join('\n\n');
      const result = hasFile
        ? await shareFile({ address: file, type, name, title, text: message })
        : await share({ title, text, url });
      // Leaves before the breadcrumb, so only completed shares are counted; the clean-up below
      // still runs.
      if (result === 'dismissed') {
        log.info('Share article canceled.');
        return;
      }
      addBreadcrumb('article', 'open share view');
      log.info(`share article: ${JSON.stringify(result)}`);
    } catch (error) {
      log.warn('Share.open(): ', error);
    } finally {
      // Also reached when the file was never written, so a failing removal is ignored.
      await documents.remove(file).catch(() => {});
    }
  };

/** Without a margin it is the page itself. */
async function writeFile(file: string, html: string, margin: number | undefined): Promise<boolean> {
  // Failures are caught here rather than passed up, as the caller needs the false to fall back to
  // sharing texts.
  try {
    if (margin === undefined) await documents.write(file, `<!doctype html><meta charset="utf-8">${html}`);
    else await printToPdf(html, margin, file);
    return true;
  } catch (error) {
    log.error('error during printToFileAsync(): ', error);
    return false;
  }
}
