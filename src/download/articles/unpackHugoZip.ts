/*
 * Sorts the unzipped contents of a page into stored articles and pictures. The JSON files are read
 * first, and while they are converted they fill a map from asset id to picture file name; the
 * files under "assets/" are then moved to the names found there. Failures of single files are
 * logged and show in the counts, and the unzip folder is removed at the end.
 */
import { buildStoredArticle } from '@/backends/hugo/article';
import { filterHtmlText, getFirstWordsOfHtml } from '@/foundation/html';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import type { ArticleMedia, ArticleTitle } from '@/foundation/records/article';
import { documents } from '@/platform/documents';

const log = applog.extend('editionHugoFiles');

type ZipAsset = {
  assetType?: string;
  assetId?: string | number;
  /** The picture file's ending. */
  type?: string;
  assetCaption?: string;
  assetAudioProjectId?: string | number;
};

type ZipArticle = {
  articleId?: string | number;
  title?: string;
  author?: string;
  department?: string;
  headline?: string;
  subline?: string;
  body?: string;
  assets?: ZipAsset[];
};

/** Nothing when the server's names make no file name. */
function pictureName({ assetId, type }: ZipAsset): string | undefined {
  try {
    return pathSegment(`${assetId}.${type}`);
  } catch (error) {
    log.warn('picture of an article: ', error);
    return undefined;
  }
}

/**
 * Markup is filtered out of the title. When no text is left, the short title is made from the
 * first two words of the body, while the title itself stays empty.
 */
function readTitle({ articleId, title, body }: ZipArticle): ArticleTitle {
  const text = filterHtmlText(title);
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
  // Is false for another kind of asset and undefined for a picture whose name can't be used; both
  // fall through to the empty entry below.
  const picture = assetType === 'PIC' && pictureName(asset);
  if (picture) return { type: 'localimage', url: imageFolder + picture, caption: assetCaption };
  // A picture without a usable name has already been logged by pictureName, so only unknown kinds
  // are reported here.
  if (assetType !== 'PIC') log.warn(`Unzip page files, unknown type found: ${JSON.stringify(asset)}`);
  return {};
}

type Unpacked = { countArticles: number; countImages: number; titles: ArticleTitle[] };

/**
 * Turns the contents of a page's archive into article files and pictures, and empties the folder. What can't be read or
 * named is left out. False when the folder itself can't be read.
 */
export async function unpackHugoZip(
  unzipFolder: string,
  articleFolder: string,
  imageFolder: string,
): Promise<Unpacked | false> {
  let names: string[];
  try {
    names = await documents.list(unzipFolder);
  } catch (error) {
    log.error(`could not read unzip folder ${unzipFolder}: `, error);
    return false;
  }
  // Shared by the two helpers below: importArticle fills it and importPicture reads it, keyed by
  // asset id.
  const pictures = new Map<string, string>();

  const importArticle = async (name: string): Promise<{ title?: ArticleTitle; isStored: boolean }> => {
    // Declared outside the try block so that an article whose conversion or writing fails can
    // still hand its title back.
    let title: ArticleTitle | undefined;
    try {
      const text = await documents.readText(unzipFolder + name);
      // JSON.parse throws on an empty text, so an empty file is turned into null first and counts
      // as not stored, without an error in the log.
      const article: ZipArticle | null = text ? JSON.parse(text) : null;
      if (!article) return { isStored: false };
      title = readTitle(article);
      const { articleId, assets = [] } = article;
      for (const asset of assets) {
        const picture = asset.assetType === 'PIC' && pictureName(asset);
        // The id may be a number, but it is looked up by file name, hence the string. A picture
        // that several articles share has one entry and is moved once.
        if (picture) pictures.set(String(asset.assetId), picture);
      }
      const media = assets.map((asset) => readAsset(asset, imageFolder));
      const stored = buildStoredArticle(article, String(articleId), media);
      await documents.write(articleFolder + name, JSON.stringify(stored));
      return { title, isStored: true };
    } catch (error) {
      log.error(`could not move json file ${unzipFolder}${name} to ${articleFolder}, ${name}: `, error);
      return { title, isStored: false };
    }
  };

  const importPicture = async (name: string): Promise<boolean> => {
    const from = `${unzipFolder}assets/${name}`;
    // The files in the archive are named by the bare asset id: with the id 7 and the type "jpg",
    // "assets/7" moves to "7.jpg" in the image folder.
    const fileName = pictures.get(name);
    if (!fileName) {
      log.warn(`imgfile ${name} not found in any article if zip file: ${JSON.stringify([...pictures])}`);
    }
    // A picture that no article names is still moved, under the name it came with.
    const to = imageFolder + (fileName ?? name);
    try {
      await documents.move(from, to);
      return true;
    } catch (error) {
      log.error(`could not move image file ${from} to ${to}: `, error);
      return false;
    }
  };

  // The articles name the pictures, so these come second.
  const articles = await Promise.all(names.filter((name) => name.endsWith('.json')).map(importArticle));
  // An archive without pictures has no such folder, and listing it could reject the whole import.
  const assets = names.includes('assets') ? await documents.list(`${unzipFolder}assets/`) : [];
  const moved = await Promise.all(assets.map(importPicture));
  // A folder that can't be removed is only logged, as the articles and pictures are already in
  // their places.
  await documents.remove(unzipFolder).catch((error) => {
    log.error(`could not remove temp image folder ${unzipFolder}: `, error);
  });
  // There can be more titles than counted articles, since a title that was read is kept even when
  // its article could not be stored.
  return {
    countArticles: articles.filter(({ isStored }) => isStored).length,
    countImages: moved.filter(Boolean).length,
    titles: articles.flatMap(({ title }) => title ?? []),
  };
}
