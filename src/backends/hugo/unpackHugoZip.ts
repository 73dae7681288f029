/*
 * Unpacks the archive of a page into article files and pictures. The articles are imported first,
 * and while they are read they fill a map from asset id to file name; the pictures are then
 * written under those names. Names taken from the archive or its articles go through `pathSegment`
 * before they become part of a path. A file that fails is logged and left out of the counts, and
 * the others go on.
 */
import { filterHtmlText, getFirstWordsOfHtml } from '@/foundation/html';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import type { ArticleMedia, ArticleTitle } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import { readArchive } from '@/platform/zip';
import type { UnpackedPage } from '../backend';
import { buildStoredArticle } from './article';
import type { HugoArticle } from './documents';

const log = applog.extend('editionHugoFiles');

type ZipAsset = {
  assetType?: string;
  assetId?: string | number;
  /** The picture file's ending. */
  type?: string;
  assetCaption?: string;
  assetAudioProjectId?: string | number;
};

type ZipArticle = Omit<HugoArticle, 'assets'> & { assets?: ZipAsset[] };

/** Nothing when the server's names make no file name. */
function pictureName({ assetId, type }: ZipAsset): string | undefined {
  // A name that is refused costs the article this picture, not the whole import.
  try {
    return pathSegment(`${assetId}.${type}`);
  } catch (error) {
    log.warn('picture of an article: ', error);
    return undefined;
  }
}

function readTitle({ articleId, title, body }: ZipArticle): ArticleTitle {
  const text = filterHtmlText(title);
  // A title without text falls back to the first two words of the body, so "one two three" becomes
  // "one two …".
  return {
    title: text,
    shortTitle: text || getFirstWordsOfHtml(filterHtmlText(body), 2, '…'),
    uuid: String(articleId),
  };
}

/** Every asset keeps its place; one of an unknown kind leaves it empty. */
function readAsset(asset: ZipAsset, imageFolder: string): ArticleMedia {
  const { assetType, assetCaption, assetAudioProjectId } = asset;
  if (assetType === 'AUDIO') return { type: 'audio', projectid: assetAudioProjectId };
  // False for other kinds, undefined for a picture without a usable name; both end in the empty
  // entry below.
  const picture = assetType === 'PIC' && pictureName(asset);
  if (picture) return { type: 'localimage', url: imageFolder + picture, caption: assetCaption };
  // A picture that gets here has had its warning in `pictureName`, so only other kinds are
  // reported.
  if (assetType !== 'PIC') log.warn(`Unzip page files, unknown type found: ${JSON.stringify(asset)}`);
  return {};
}

const PICTURES = 'assets/';

/** Makes article files and pictures of a page's archive. What can't be read or named is left out. */
export async function unpackHugoZip(
  archive: string,
  articleFolder: string,
  imageFolder: string,
): Promise<UnpackedPage> {
  const files = await readArchive(archive);
  // Sorting makes the order of the titles independent of the order in the archive. It compares
  // text, so "10.json" comes before "2.json".
  const names = [...files.keys()].sort();
  // The keys are text, because an article may give the id as the number 7 while the archive's name
  // "assets/7" yields "7".
  const pictures = new Map<string, string>();

  const importArticle = async (name: string): Promise<{ title?: ArticleTitle; isStored: boolean }> => {
    let title: ArticleTitle | undefined;
    try {
      // An empty or missing file decodes to empty text, which would break the parser. As "null" it
      // is passed over without an error in the log.
      const article: ZipArticle | null = JSON.parse(new TextDecoder().decode(files.get(name)) || 'null');
      if (!article) return { isStored: false };
      // Set before anything is written, so the `catch` below can still return the title of an
      // article that couldn't be stored.
      title = readTitle(article);
      const { articleId, assets = [] } = article;
      // This runs before the first `await`, so the map fills in the order of the sorted names. If
      // two articles give the same asset different endings, the later name wins.
      for (const asset of assets) {
        const picture = asset.assetType === 'PIC' && pictureName(asset);
        if (picture) pictures.set(String(asset.assetId), picture);
      }
      const media = assets.map((asset) => readAsset(asset, imageFolder));
      const stored = buildStoredArticle(article, String(articleId), media);
      await documents.write(articleFolder + pathSegment(name), JSON.stringify(stored));
      return { title, isStored: true };
    } catch (error) {
      log.error(`could not move json file ${name} to ${articleFolder}: `, error);
      return { title, isStored: false };
    }
  };

  const importPicture = async (name: string): Promise<boolean> => {
    const assetId = name.slice(PICTURES.length);
    const fileName = pictures.get(assetId);
    // Only a warning: the picture is still written, under its bare id.
    if (!fileName) {
      log.warn(`imgfile ${assetId} not found in any article if zip file: ${JSON.stringify([...pictures])}`);
    }
    try {
      await documents.write(imageFolder + pathSegment(fileName ?? assetId), files.get(name) ?? '');
      return true;
    } catch (error) {
      log.error(`could not move image file ${name} to ${imageFolder}: `, error);
      return false;
    }
  };

  // The articles name the pictures, so these come second.
  const articles = await Promise.all(names.filter((name) => name.endsWith('.json')).map(importArticle));
  // Starts after all articles are through, when the map of names is complete. `importPicture`
  // turns a failed write into false, so one picture doesn't stop the others.
  const moved = await Promise.all(names.filter((name) => name.startsWith(PICTURES)).map(importPicture));
  return {
    countArticles: articles.filter(({ isStored }) => isStored).length,
    countImages: moved.filter(Boolean).length,
    titles: articles.flatMap(({ title }) => title ?? []),
  };
}
