import type { Zippable } from 'fflate';
import { packed } from '../http/zip';
import type { PublishedIssue } from '../newsroom';
import type { PressFiles } from '../pressFiles';
import { articleXml, pictureAddress } from './article';

/** All articles of an issue with their pictures. Pictures keep the last part of their address as name. */
export function articleZip(files: PressFiles, issue: PublishedIssue): Promise<Uint8Array> {
  return files.made(issue, 'article.zip', async () => {
    const content: Zippable = {};
    const text = new TextEncoder();
    for (const found of issue.articles) {
      const xml = `<?xml version="1.0" encoding="UTF-8"?>\n${articleXml(issue, found)}`;
      content[`article/${found.id}.xml`] = text.encode(xml);
      for (const { id } of found.article.pictures) {
        const name = pictureAddress(id).split('/').at(-1) ?? id;
        content[`image/${name}`] = [await files.picture(id), { level: 0 }];
      }
    }
    return packed(content);
  });
}
