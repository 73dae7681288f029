import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { locale } from '@/foundation/texts/locale';
import { chooseTarget, type LinkTarget } from './chooseTarget';

export type CheckedLink = { link: LinkConfig; target: LinkTarget };
type Problem = { problem: string };

const linkKeys = [
  ...(['text', 'imageUrl', 'destUrl', 'navigateTo', 'navigateToEditionList', 'navigateToCalendar'] as const),
  ...(['navigateToDuration', 'jumpToPageQuery'] as const),
];

/** A cell that is the link itself has left its padding free already. */
const ownLink = ({ padding: _free, ...cell }: GridCellConfig): LinkConfig => cell as object;

/** The link of a cell, which may have its keys in the cell itself. */
export function checkLink(cell: GridCellConfig, kind: 'link' | 'loginButton'): CheckedLink | Problem {
  const link: LinkConfig | LinkConfig[] = cell.linkConfig ?? cell.config ?? ownLink(cell);
  if (Array.isArray(link)) return { problem: locale('link.invalidlinkconfig') };
  if (!linkKeys.some((key) => link[key])) return { problem: locale('link.missinglinkconfig') };
  const target = chooseTarget(link, kind);
  return target ? { link, target } : { problem: locale('link.invalidlinkconfig') };
}

/** The links of a list, or what is wrong with the first that can't be used. */
export function checkLinkList({ linkConfig }: GridCellConfig): CheckedLink[] | Problem {
  if (!linkConfig) return { problem: locale('linklist.missinglinkconfig') };
  if (!Array.isArray(linkConfig)) return { problem: locale('linklist.linkconfignotarray') };
  const checked: CheckedLink[] = [];
  for (const [index, link] of linkConfig.entries()) {
    const target = chooseTarget(link, 'linkList');
    if (!target) return { problem: `GridLink: invalid config.linkConfig. Check element ${index}.` };
    checked.push({ link, target });
  }
  return checked;
}
