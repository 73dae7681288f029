import type { IssuedEdition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { ActivityLoadingPages } from './ActivityLoadingPages';

/** Stands where pages of an edition will be, as long as these can come. */
export function MissingPages({ edition }: { edition: Pick<IssuedEdition, 'uuid'> }) {
  const spaceLeft = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]?.spaceLeft);
  const problem =
    spaceLeft === undefined ? undefined : locale('global.noSpaceLeft').replaceAll('%SPACE%', String(spaceLeft));
  return <ActivityLoadingPages problem={problem} />;
}
