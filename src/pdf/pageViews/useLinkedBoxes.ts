import { useEffect, useState } from 'react';
import { selectConfig } from '@/config/accessors/configValue';
import { getEpaperUrl } from '@/config/accessors/epaperUrl';
import type { Issue } from '@/foundation/issueOf';
import { applog } from '@/foundation/log/applog';
import { getMediaUrlFromArticle } from '@/foundation/mediaUrl';
import type { PageBox } from '@/foundation/records/page';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

const log = applog.extend('PDFNativeView');

const selectArticleTemplate = (state: RootState) =>
  getEpaperUrl(
    selectConfig(state, 'epaper.servername'),
    selectConfig(state, 'servername'),
    state.loginReducer.plakorticket,
    selectConfig(state, 'epaper.article'),
  );

const isAd = ({ type, uuid }: PageBox) => type === 'GR' && typeof uuid === 'string' && uuid !== '';

/** The areas of a page; printed ads get their links as soon as these are known. */
export function useLinkedBoxes(boxes: PageBox[], { name, publicationDay }: Issue): PageBox[] {
  const template = useAppSelector(selectArticleTemplate);
  const [linked, setLinked] = useState<{ boxes: PageBox[]; result: PageBox[] }>();

  useEffect(() => {
    if (!template || !boxes.some(isAd)) return;
    let isWanted = true;
    const findLink = (box: PageBox) =>
      isAd(box)
        ? getMediaUrlFromArticle(template, box, { name, publicationDay }).catch((error) => {
            log.error('Error loading media URLs: ', error);
            return box;
          })
        : box;
    void Promise.all(boxes.map(findLink)).then((result) => {
      const isSame = result.every((box, index) => box === boxes[index]);
      if (isWanted && !isSame) setLinked({ boxes, result });
    });
    return () => {
      isWanted = false;
    };
  }, [boxes, template, name, publicationDay]);

  return linked?.boxes === boxes ? linked.result : boxes;
}
