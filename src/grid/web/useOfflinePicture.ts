import { useEffect, useState } from 'react';
import type { HtmlConfig } from '@/config/formats/html';
import { getHtmlAdsFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import { documents } from '@/platform/documents';

const log = applog.extend('GridHtml');

/** The picture that stands in for the content while there is no network. Undefined until it was looked for, else null. */
export function useOfflinePicture({ capture, adid }: HtmlConfig, isNeeded: boolean): string | null | undefined {
  const [picture, setPicture] = useState<string | null>();
  const name = capture && isNeeded ? adid || 'default' : undefined;

  useEffect(() => {
    let isOver = false;
    const find = async () => {
      let found: string | null = null;
      try {
        const file = name && `${await getHtmlAdsFolder()}${pathSegment(`${name}.png`)}`;
        if (file && (await documents.exists(file))) found = documents.toUrl(file);
      } catch (error) {
        log.warn('no offline picture: ', error);
      }
      if (!isOver) setPicture(found);
    };
    void find();
    return () => {
      isOver = true;
    };
  }, [name]);

  return picture;
}
