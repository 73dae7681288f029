import { useState } from 'react';
import type { SectionGroup } from '@/article/sections/sectionGroup';
import { useServer } from '@/backends/backends';
import { useCurrentEdition } from '@/config/accessors/currentEdition';
import type { SectionListConfig } from '@/config/formats/cells/sectionList';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import type { GridCellProps } from '@/grid/gridParts';
import { SectionTitleList } from '@/pdf/contents/SectionTitleList';
import { useSections } from '@/pdf/contents/useSections';
import { usePages } from '@/pdf/pages/usePages';
import { useAppSelector } from '@/store/hooks';
import { dropRepeats, keepSections } from './keepSections';

/** The table of contents of an edition: the one that the screen is about, else the current one. */
export function GridSectionList({ config, params }: GridCellProps) {
  const block: SectionListConfig = config.sectionlistConfig ?? (config as object);
  const current = useCurrentEdition();
  const edition = params.editionInfo ?? current;
  // With another edition everything begins anew.
  return edition ? <Contents key={edition.uuid} config={block} edition={edition} given={params.pages} /> : null;
}

type Props = { config: SectionListConfig; edition: IssuedEdition; given: PageEntry[] | undefined };

function Contents({ config, edition, given }: Props) {
  const [ownPages] = usePages(edition);
  const pages = given ?? ownPages;
  const sections = useSections(edition, pages);
  const [held, setHeld] = useState<SectionGroup[]>();
  const kept = sections && keepSections(held, dropRepeats(sections));
  if (kept && kept !== held) setHeld(kept);

  // The page whose titles come last tells that all are there. One without articles, such as an ad, never has any.
  const { titledLast } = useServer();
  const titled = pages?.filter(({ boxlist }) => boxlist?.some(({ uuid }) => uuid));
  const deciding = titledLast === 'first' ? titled?.[0] : titled?.at(-1);
  const canOpen = useAppSelector(({ contentData }) => Boolean(deciding && contentData.pagelist[deciding.id]?.titles));

  if (!kept) return null;
  return (
    <SectionTitleList
      editionInfo={edition}
      sections={kept}
      sectionlistConfig={config}
      canOpen={canOpen}
      isCell
      listFor={() => ({ pages })}
    />
  );
}
