/*
 * Describes published articles in two ways. articleDocument covers one article and points to its
 * pictures by address, while pageZip packs a page's articles as JSON files together with the
 * pictures themselves. Both take the text fields from content, but name their asset fields
 * differently.
 */
import type { Zippable } from 'fflate';
import { packed } from '../http/zip';
import type { PublishedArticle, PublishedIssue } from '../newsroom';
import type { Article, Page } from '../paper/types';
import type { PressFiles } from '../pressFiles';
import { storyHtml } from '../storyHtml';

/**
 * Expects a numeric id: any other would become NaN, which JSON writes as null.
 */
const content = ({ id, article }: PublishedArticle) => ({
  articleId: Number(id),
  title: article.title,
  author: article.author,
  department: article.section,
  headline: article.kicker,
  subline: article.teaser,
  body: storyHtml(article),
});

const captionOf = (caption: string, credit: string) => `${caption} (${credit})`;

/**
 * Gives a list of one entry or none, so that it can be spread into the assets.
 */
const spokenVersion = ({ audioProject }: Article) =>
  audioProject ? [{ type: 'AUDIO', meta: { externalAudioProjectId: audioProject } }] : [];

export const articleDocument = (found: PublishedArticle, origin: string) => ({
  count: 1,
  articles: [
    {
      ...content(found),
      assets: [
        ...found.article.pictures.map(({ id, caption, credit }) => ({
          type: 'PIC',
          url: `${origin}/hugo/files/${encodeURIComponent(id)}.jpg`,
          meta: { assetExternalId: id, assetCaption: captionOf(caption, credit) },
        })),
        ...spokenVersion(found.article),
      ],
    },
  ],
});

/** A page's articles, and their pictures without extension. */
export function pageZip(files: PressFiles, issue: PublishedIssue, page: Page): Promise<Uint8Array> {
  return files.made(issue, `${page.number}.zip`, async () => {
    const zip: Zippable = {};
    for (const { article } of page.articles) {
      // The page's article is looked up in the issue, because the published id that names the JSON
      // file stands there; one that is not found is left out.
      const found = issue.articles.find((candidate) => candidate.article.id === article.id);
      if (!found) continue;
      const { pictures, audioProject } = found.article;
      const assets = [
        ...pictures.map(({ id, caption, credit }) => ({
          assetType: 'PIC',
          assetId: id,
          type: 'jpg',
          assetCaption: captionOf(caption, credit),
        })),
        ...(audioProject ? [{ assetType: 'AUDIO', assetAudioProjectId: audioProject }] : []),
      ];
      zip[`${found.id}.json`] = new TextEncoder().encode(JSON.stringify({ ...content(found), assets }));
      // Level 0 stores the pictures as they are, since JPEG hardly shrinks further; it overrides
      // the level that packed sets for the rest.
      for (const { id } of pictures) zip[`assets/${id}`] = [await files.picture(id), { level: 0 }];
    }
    return packed(zip);
  });
}
