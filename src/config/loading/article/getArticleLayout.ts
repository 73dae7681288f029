import type { ArticleConfig } from '@/config/formats/articleConfig';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { findGridConfig } from '@/config/gridVariant';
import { modifyJsonByAspect } from '@/config/templates';

/** The layout for an article view of this size, with its aspect applied; an error text when the document has none. */
export function getArticleLayout(
  { layouts, breakpoints, layout }: ArticleConfig,
  deviceType: string | undefined,
  frame: { width: number; height: number } | undefined,
): ArticleLayout | { error: string } | undefined {
  const chosen = findGridConfig(layouts, breakpoints, deviceType, frame, 'getArticleLayout');
  if (!chosen) return layout;
  return 'aspect' in chosen && chosen.aspect ? modifyJsonByAspect(chosen, chosen.aspect) : chosen;
}
