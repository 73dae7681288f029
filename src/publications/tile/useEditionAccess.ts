import { useCheckAccess } from '@/account/useCheckAccess';
import type { EditionDefinition, EditionInfo } from '@/foundation/records/edition';

/** Whether the reader may open the edition. Supplements are open to everybody. */
export function useEditionAccess(edition: EditionInfo | EditionDefinition | undefined): boolean | undefined {
  const issue = edition && 'id' in edition ? edition : undefined;
  const answer = useCheckAccess(issue?.id, issue?.publicationDay);
  if (!edition) return false;
  return issue?.type === 'S' || issue?.type === 'B' ? true : answer;
}
