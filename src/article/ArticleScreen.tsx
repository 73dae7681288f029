import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/routes';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useArticleConfig } from './articleConfig';
import { ArticleReader } from './reader/ArticleReader';

/** All articles of the app are read here. */
export function ArticleScreen({ navigation, route }: ScreenProps<'ArticleScreen'>) {
  const hasConfig = useArticleConfig() !== undefined;
  const backgroundColor = useAppColorScheme() === 'dark' ? '#202020' : '#fff';
  const { size, measured } = useMeasuredSize();
  return (
    <View {...measured} style={[styles.fill, { backgroundColor }]} {...screenTestID('article')}>
      {size && hasConfig ? <ArticleReader navigation={navigation} params={route.params} viewSize={size} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
