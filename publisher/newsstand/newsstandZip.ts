/*
 * Builds the zip of one issue in memory. The entries are gathered in one object under their paths:
 * first the XML, the cover and the article files, then the files of the pages, and packing comes
 * last. The order says which backend's ids and addresses the XML uses and whether the large pages
 * are PDFs or images.
 */
import type { Zippable } from 'fflate';
import { attributes } from '../http/escapeXml';
import type { BackendKind } from '../http/types';
import { packed } from '../http/zip';
import type { Newsroom, PublishedIssue } from '../newsroom';
import type { PressFiles } from '../pressFiles';
import { articleFiles } from '../zarn/articleZip';
import { pageList } from '../zarn/pageList';

type Order = { kind: BackendKind; origin: string; usePdf: boolean };

/** Readers find an issue by the ids under which their server lists it. */
function editionXml(newsroom: Newsroom, { id, day, edition }: PublishedIssue, { kind, origin }: Order): string {
  const isHugo = kind === 'hugo';
  // For edition 101 on 2024-05-07, Hugo gets 20240507101001, the id of the first page. The other
  // backends get 20240507101-0, where the last number counts the corrections of the cover.
  const cover = isHugo ? `${id}001` : newsroom.coverId(edition, day);
  const address = isHugo ? `${origin}/hugo/files/${cover}/COVER.jpg` : `/epaper/titel/${cover}.jpg`;
  const longEditon = `${newsroom.paper.name} ${edition.title}`;
  return [
    `<edition${attributes({ id: isHugo ? edition.number : edition.id, uuid: id, longEditon })}>`,
    `<preview${attributes({ uuid: cover, previewMedium: address })}/>`,
    `<pages${attributes({ href: `/epaper/seiten/${id}.xml` })}/>`,
    '</edition>',
  ].join('');
}

/** A whole issue, with its pages as PDF or as images. */
export async function newsstandZip(
  newsroom: Newsroom,
  files: PressFiles,
  issue: PublishedIssue,
  order: Order,
): Promise<Uint8Array> {
  const text = new TextEncoder();
  const [title] = issue.pages;
  // The first page supplies the cover, so an issue without pages fails here, before anything is
  // drawn.
  if (!title) throw new Error(`An issue without pages: ${issue.id}`);
  // Level 0 stores a file as it is, since JPEGs and PDFs are already compressed and would only
  // cost time.
  const content: Zippable = {
    'edition.xml': text.encode(editionXml(newsroom, issue, order)),
    'pages.xml': text.encode(
      pageList(newsroom, issue, `${order.origin}${order.kind === 'hugo' ? '/hugo/files' : '/epaper/seite'}`),
    ),
    'edition.jpg': [await files.pageImage(issue, title, 'COVER'), { level: 0 }],
    ...(await articleFiles(files, issue)),
  };
  // The pages are worked on at the same time, so their entries may be added in any order; the page
  // id in each name keeps them apart. One page that fails makes the whole zip fail.
  await Promise.all(
    issue.pages.map(async (page) => {
      const id = newsroom.pageId(issue, page);
      content[`medium/${id}_medium.jpg`] = [await files.pageImage(issue, page, 'MEDIUM'), { level: 0 }];
      if (order.usePdf) content[`pdf/${id}.pdf`] = [await files.pagePdf(issue, page), { level: 0 }];
      else content[`large/${id}.jpg`] = [await files.pageImage(issue, page, 'HIGHRES'), { level: 0 }];
    }),
  );
  return packed(content);
}
