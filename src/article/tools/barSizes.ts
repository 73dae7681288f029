import type { ArticleNavigation, NavigationIsland } from '@/config/formats/articleNavigation';
import { member } from '@/config/look/element';

const [ICON_SIZE, DISTANCE] = [30, 16];

const numberIn = (block: unknown, name: string) => Number(member(block, name)) || 0;

/** What the title of a neighbouring article may take of the bar, beside its arrow. */
export function titleWidth(barWidth: number, icon: { size?: number; margin?: unknown } | undefined): number {
  const { size = ICON_SIZE, margin } = icon ?? {};
  return (
    0.4 * barWidth - size - numberIn(margin, 'left') - numberIn(margin, 'right') - 2 * numberIn(margin, 'horizontal')
  );
}

/** The height of the bar within the room that is kept free for it. */
export const barHeight = ({ height = 0, padding }: Pick<ArticleNavigation, 'height' | 'padding'>): number =>
  height - numberIn(padding, 'top') - numberIn(padding, 'bottom') - 2 * numberIn(padding, 'vertical');

/** The floating bar keeps away from the edges and, when it could be wider than it may, stands in the middle. */
export function placeIsland(
  width: number,
  { distance = DISTANCE, maxWidth }: Pick<NavigationIsland, 'distance' | 'maxWidth'>,
) {
  const most = maxWidth || Number.POSITIVE_INFINITY;
  return { width: Math.min(width - 2 * distance, most), left: Math.max((width - Math.min(width, most)) / 2, distance) };
}
