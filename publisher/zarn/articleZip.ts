/*
 * Packs an issue's articles and pictures into one zip. articleFiles builds a map from path to
 * content, and articleZip passes a function that packs this map to files.made, under the issue and
 * a fixed name.
 */
import type { Zippable, ZippableFile } from 'fflate';
import { packed } from '../http/zip';
import type { PublishedIssue } from '../newsroom';
import type { PressFiles } from '../pressFiles';
import { articleXml, pictureAddress } from './article';

/** All articles of an issue with their pictures. Pictures keep the last part of their address as name. */
export async function articleFiles(files: PressFiles, issue: PublishedIssue): Promise<Zippable> {
  const text = new TextEncoder();
  const articles = issue.articles.map((found) => {
    const xml = `<?xml version="1.0" encoding="UTF-8"?>\n${articleXml(issue, found)}`;
    return [`article/${found.id}.xml`, text.encode(xml)] as const;
  });
  // A picture that several articles share is fetched and packed once.
  const ids = new Set(issue.articles.flatMap(({ article }) => article.pictures.map(({ id }) => id)));
  const pictures = [...ids].map(async (id): Promise<[string, ZippableFile]> => {
    const name = pictureAddress(id).split('/').at(-1);
    // Level 0 stores the JPEG without deflating it, because its data is already compressed.
    return [`image/${name}`, [await files.picture(id), { level: 0 }]];
  });
  // All pictures are fetched at the same time, and a single failure rejects the whole map, so no
  // zip comes out with pictures left out.
  return Object.fromEntries([...articles, ...(await Promise.all(pictures))]);
}

export const articleZip = (files: PressFiles, issue: PublishedIssue): Promise<Uint8Array> =>
  files.made(issue, 'article.zip', async () => packed(await articleFiles(files, issue)));
