/*
 * Finds the edition for a route, either from the page record that the route carries or by looking
 * up edition and day in the issue list, and remembers the last one found. The record goes before
 * the list. Only when both fail does the remembered edition step in, and a warning is logged.
 */
import { useEffect, useMemo, useState } from 'react';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PDFViewParams } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';

const log = applog.extend('PDFViewScreen');

/**
 * The edition that the reader's route names. Once found it stays, also while the issue list is loaded anew; the reader
 * must not be thrown back to the first page.
 */
export function useRouteEdition(params: PDFViewParams): IssuedEdition | undefined {
  const { pageInfo, configEdition, edition: editionName, pubday, publicationDay } = params;
  const day = pubday ?? publicationDay;
  const listed = useAppSelector(({ paperConfig, paperData }) => {
    const definition = configEdition ?? getConfigEdition(paperConfig.editions, editionName);
    return getEditionInfo(paperData.editions.publicationList, definition?.name, day);
  });
  // A record without any day is passed over, and one without a name goes by its id. The memo is
  // needed for more than speed: a new object in each render would differ from the kept one each
  // time, and setting the state below would never end.
  const given = useMemo(() => {
    const issued = pageInfo?.publicationDay ?? day;
    return pageInfo && issued ? { ...pageInfo, name: pageInfo.name || pageInfo.id, publicationDay: issued } : undefined;
  }, [pageInfo, day]);
  const found = given ?? listed;

  const [kept, setKept] = useState(found);
  // Set during the render, so that React renders again at once with the new value. It then equals
  // what was found, which ends the round.
  if (found && found !== kept) setKept(found);
  const isLost = !found && kept !== undefined;
  useEffect(() => {
    if (isLost) {
      log.warn(`Using last valid editionInfo to prevent jump to first page: ${kept?.name} ${kept?.publicationDay}`);
    }
  }, [isLost, kept]);
  return found ?? kept;
}
