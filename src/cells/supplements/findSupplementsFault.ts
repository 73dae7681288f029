/*
 * Checks the settings of a supplements cell in order and returns the first fault, or undefined
 * when they suffice.
 */
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';

/** What keeps the cell from showing anything, in the words that publishers know. */
export function findSupplementsFault(config: SupplementsCellConfig | undefined): string | undefined {
  // A missing config is reported as a missing scrollview.
  const { scrollview, titleFontSize } = config ?? {};
  if (!scrollview) return 'missing config.supplementsConfig.scrollview definition.';
  const { enabled, direction, elements } = scrollview;
  if (typeof enabled !== 'boolean') return 'missing or wrong value config.supplementsConfig.scrollview.enabled.';
  // Off means carousel, so direction and elements are not looked at.
  if (!enabled) return Number.isInteger(titleFontSize) ? undefined : 'missing/invalid titleFontSize';
  if (direction !== 'horizontal' && direction !== 'vertical') {
    return 'missing or wrong definition config.supplementsConfig.scrollview.direction definition.';
  }
  // Refuses '3' and 2.5.
  return Number.isInteger(elements) ? undefined : 'missing or wrong definition config.scrollview.elements definition.';
}
