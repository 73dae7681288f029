/*
 * Shows one online article as a teaser, or an error or a waiting view in its place.
 */
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ArticleTeaser } from './teaser/ArticleTeaser';
import { useArticle } from './useArticle';

/** A single online article. */
export function GridArticle({ config: { articleUrl, layout }, pagename }: GridCellProps) {
  // Called before the checks, even without an address, because React needs the same hooks on every
  // render.
  const { node, problem } = useArticle(articleUrl);
  if (!articleUrl) return <GridError message="GridArticle: missing article url" />;
  if (problem) return <GridError message={problem} />;
  if (!node) return <ViewWait />;
  return <ArticleTeaser node={node} layout={layout} contentBox={layout?.contentBox} pagename={pagename} />;
}
