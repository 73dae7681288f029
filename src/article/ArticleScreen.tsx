import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fetchArticleData } from '@/backends/articles/fetchArticleData';
import { type ElementSetting, elementDataByName } from '@/foundation/elementData';
import { filterHtmlText } from '@/foundation/html';
import type { ArticleObject } from '@/foundation/records/article';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { articleTestID } from '@/ui/kit/testIds';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { storyParagraphs } from './storyParagraphs';

/** The article, or false when it can't be had. */
function useArticle({
  uuid,
  pubday,
  editionInfo,
  article,
  channel = 'Online',
}: ScreenProps<'ArticleScreen'>['route']['params']) {
  const [data, setData] = useState<ArticleObject | false>();
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable;
  const edition = editionInfo?.name ?? editionInfo?.id;
  useEffect(() => {
    let isWanted = true;
    const load = fetchArticleData(pubday, edition, { ...article, uuid }, channel, false, isOnline);
    void dispatch(load).then((result) => {
      if (isWanted) setData((result && 'data' in result && result.data) || false);
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, uuid, pubday, edition, article, channel, isOnline]);
  return data;
}

/** Title and text of an article. */
export function ArticleScreen({ route }: ScreenProps<'ArticleScreen'>) {
  const data = useArticle(route.params);
  const settings = useAppSelector(({ article }) => article.config?.elementSettings) as ElementSetting[] | undefined;
  const { textColor: color, lightTextColor, bgndMainColor: backgroundColor } = useDefaultColors();
  const { bottom } = useSafeAreaInsets();

  if (data === undefined) return <ViewWait backgroundColor={backgroundColor} />;
  const textOf = (name: string) => {
    const value = data && elementDataByName(data, settings, name);
    return typeof value === 'string' ? value : '';
  };
  const [kicker, title, teaser, author] = ['kicker', 'title', 'teaser', 'author'].map((name) =>
    filterHtmlText(textOf(name)),
  );
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={[styles.page, { paddingBottom: bottom + 48 }]}>
      <View style={styles.column} {...articleTestID('text')}>
        {kicker ? <Text style={[styles.kicker, { color: lightTextColor }]}>{kicker}</Text> : null}
        <Text accessibilityRole="header" style={[styles.title, { color }]}>
          {title || locale(data ? 'article.notitle' : 'article.nodata')}
        </Text>
        {teaser ? <Text style={[styles.teaser, { color }]}>{teaser}</Text> : null}
        {author ? <Text style={[styles.author, { color: lightTextColor }]}>{author}</Text> : null}
        {storyParagraphs(textOf('story')).map((paragraph, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the paragraphs of a text don't change places
          <Text key={index} selectable style={[styles.story, { color }]}>
            {paragraph}
          </Text>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 24 },
  column: { width: '100%', maxWidth: 640 },
  kicker: { fontSize: 14, letterSpacing: 0.4, marginBottom: 6 },
  title: { fontSize: 28, lineHeight: 34, fontWeight: '700', marginBottom: 14 },
  teaser: { fontSize: 18, lineHeight: 26, fontWeight: '600', marginBottom: 14 },
  author: { fontSize: 14, marginBottom: 18 },
  story: { fontSize: 17, lineHeight: 27, marginBottom: 14 },
});
