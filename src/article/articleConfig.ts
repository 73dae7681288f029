import type { ArticleConfig } from '@/config/formats/articleConfig';
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { getArticleLayout } from '@/config/loading/article/getArticleLayout';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useDeviceType } from '@/ui/device/useDeviceType';

/** How articles look; its type is that of the format, though nothing keeps a publisher to it. */
export const selectArticleConfig = ({ article }: RootState) => article.config as ArticleConfig | undefined;

export const useArticleConfig = () => useAppSelector(selectArticleConfig);

/** The layout for a view of this size; an error text when the document has none for it. */
export function useArticleLayout(
  frame: { width: number; height: number } | undefined,
): ArticleLayout | { error: string } | undefined {
  const config = useArticleConfig();
  const deviceType = useDeviceType();
  return config && frame && getArticleLayout(config, deviceType, frame);
}
