/*
 * Turns the document's page bar into flat values for drawing. The configuration first goes through
 * `expandSafely` with the templates from the context, and without a result only the problem is
 * returned. After that, colours and insets are resolved and gaps filled with defaults.
 */
import { useContext } from 'react';
import type { PageBarConfig } from '@/config/formats/pageBar';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { useHeaderColors } from '@/navigation/header/useHeaderColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { expandSafely } from '../expandSafely';
import { TemplatesContext } from '../gridParts';

export type PageBar = Pick<PageBarConfig, 'active' | 'inactive'> & {
  height: number;
  backgroundColor: string;
  justify: NonNullable<PageBarConfig['bar']>['justify'];
  iconLeft: NonNullable<PageBarConfig['element']>['iconLeft'];
  iconRight: NonNullable<PageBarConfig['element']>['iconRight'];
  /** Of each tab and arrow. */
  paddingHorizontal: number;
  marginVertical: number;
};

/** The bar over the pages with what the document leaves open; none where the document has no bar. */
export function usePageBar(pageBar: PageBarConfig | undefined): { bar?: PageBar; problem?: string } {
  // The hooks stand before the first return, because React needs them in the same order on every
  // render.
  const { templates } = useContext(TemplatesContext);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { background } = useHeaderColors();
  // An absent page bar is expanded as an empty object and so takes the same path as one that lacks
  // a `bar`.
  const { config, problem } = expandSafely<PageBarConfig>(pageBar ?? {}, templates);
  if (!config) return { problem };
  const { bar, element, active, inactive } = config;
  // Neither a bar nor a problem, which lets a caller tell this case from a failed expansion.
  if (!bar) return {};
  // A height of 0 counts as unset and becomes 36, because of `||`. Padding and margin use `??`, so
  // a 0 from the inset functions stays 0 and only a missing value gets the default.
  return {
    bar: {
      active,
      inactive,
      height: bar.height || 36,
      backgroundColor: getColorFromConfig(customColors, bar.backgroundColor, scheme, background),
      justify: bar.justify,
      iconLeft: element?.iconLeft,
      iconRight: element?.iconRight,
      paddingHorizontal: getPaddingStyles(element).paddingHorizontal ?? 8,
      marginVertical: getMarginStyles(element).marginVertical ?? 0,
    },
  };
}
