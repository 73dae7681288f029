/*
 * Serves an issue as a zip, with its pages as PDFs or as JPEGs. Both routes share one handler
 * builder, and the kind of server that was asked goes on to the zip, so that its ids match that
 * server.
 */
import type { Backend } from '../backend';
import { file } from '../http/answers';
import type { Handler, Routes } from '../http/types';
import { newsstandZip } from './newsstandZip';

/** Whole issues for devices that were told of them by a push message. */
export function newsstandRoutes({ newsroom, files }: Backend): Routes {
  const archive =
    (usePdf: boolean): Handler =>
    async ({ kind, params: { edition: id = '', day = '' }, url }) => {
      const edition = newsroom.edition(id);
      // A day like 20240507 becomes 2024-05-07, and one that already has dashes passes unchanged.
      const issue = edition && newsroom.issue(edition, day.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3'));
      if (!issue) return undefined;
      const bytes = await newsstandZip(newsroom, files, issue, { kind, origin: url.origin, usePdf });
      return file(`${issue.id}-${usePdf ? 'pdf' : 'jpg'}.zip`, bytes, issue.modified, true);
    };
  return {
    'GET /konto/zip/:paper/:edition/:day/pdf.zip': archive(true),
    'GET /konto/zip/:paper/:edition/:day/jpg.zip': archive(false),
  };
}
