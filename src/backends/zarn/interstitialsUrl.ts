/*
 * Fills the placeholders of the configured address with edition, paper and day and puts the server
 * name in front.
 */
import { selectConfig } from '@/config/accessors/configValue';
import type { RootState } from '@/store/types';

/** Address of an edition's list of full-page ads, if there is one. */
export function selectInterstitialsUrl(
  state: RootState,
  edition: string,
  paper: string | undefined,
  pubday: string,
): string | undefined {
  const template = selectConfig(state, 'globalPurchase.interstitials');
  if (!template) return undefined;
  // Replacer functions insert the values literally; in a plain replacement string, a sequence such
  // as $& would be expanded.
  const address = template
    .replaceAll('%EDITION%', () => edition)
    .replaceAll('%PAPER%', () => paper ?? '')
    .replaceAll('%PUBDAY%', () => pubday);
  return (selectConfig(state, 'globalPurchase.servername') ?? '') + address;
}
