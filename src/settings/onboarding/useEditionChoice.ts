import { useState } from 'react';
import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppSelector } from '@/store/hooks';

function proposeEditions(editions: EditionDefinition[]): EditionDefinition[] {
  const marked = editions.filter((edition) => edition.default === true);
  return marked.length > 0 ? marked : editions.slice(0, 1);
}

/** The editions that a page of the welcome offers, and those that the reader has marked. */
export function useEditionChoice(hasMany: boolean) {
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const [choice, setChoice] = useState({ editions, chosen: proposeEditions(editions) });
  // Other editions are another question.
  const chosen = choice.editions === editions ? choice.chosen : proposeEditions(editions);
  const choose = (edition: EditionDefinition) => {
    const isChosen = chosen.includes(edition);
    const next = editions.filter((other) =>
      other === edition ? !hasMany || !isChosen : hasMany && chosen.includes(other),
    );
    setChoice({ editions, chosen: next });
  };
  return { editions, chosen, choose };
}
