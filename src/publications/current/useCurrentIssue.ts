import { useState } from 'react';
import { useCurrentEdition, useCurrentEditionLog } from '@/config/accessors/currentEdition';
import { useShownEdition } from '@/download/shown/useShownEdition';
import { deepEqual } from '@/foundation/deepEqual';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useIssueDay } from './useIssueDay';

/** The last current edition that there was; an equal record is no new one. */
function useLastEdition(): IssuedEdition | undefined {
  const current = useCurrentEdition();
  const [last, setLast] = useState(current);
  const isNew = current !== undefined && !deepEqual(current, last);
  if (isNew) setLast(current);
  return isNew ? current : last;
}

/** The main edition's issue of the day on show. Has it loaded. */
export function useCurrentIssue(): IssuedEdition | undefined {
  const edition = useLastEdition();
  useCurrentEditionLog('GridPublication');
  useShownEdition(edition);
  useIssueDay();
  return edition;
}
