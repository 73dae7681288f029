import { useSyncExternalStore } from 'react';
import { setEditionIsReadFile } from '@/files/markers';
import type { Issue } from '@/foundation/issueOf';
import { createListeners } from '@/platform/listeners';

/** Those on a reader's screen, or below it. */
const open = new Set<Issue>();
const changes = createListeners<void>();

/** Answers with what to do when the edition is closed. */
export function holdOpen(edition: Issue): () => void {
  open.add(edition);
  changes.tell();
  return () => {
    open.delete(edition);
    changes.tell();
  };
}

export const isEditionOpen = (): boolean => open.size > 0;
export const useIsEditionOpen = (): boolean => useSyncExternalStore(changes.add, isEditionOpen);

/** Editions that are being read weren't opened long ago, whenever that was. */
export const renewOpenEditions = () =>
  Promise.all([...open].map(({ publicationDay, name }) => setEditionIsReadFile(publicationDay, name)));

/** The days under which open editions lie. */
export const listOpenDays = (): Set<string> => new Set([...open].map(({ publicationDay }) => publicationDay));
