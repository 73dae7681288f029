/*
 * Measures the room for an article and mounts ArticleReader in it once both the size and the
 * article configuration are there. Without a configuration it shows a waiting sign, or a notice
 * when the internet is known to be out of reach.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/routes';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { NoConnection } from '@/ui/kit/NoConnection';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useArticleConfig } from './articleConfig';
import { ArticleReader } from './reader/ArticleReader';

/** All articles of the app are read here. */
export function ArticleScreen({ navigation, route }: ScreenProps<'ArticleScreen'>) {
  const hasConfig = useArticleConfig() !== undefined;
  const backgroundColor = useAppColorScheme() === 'dark' ? '#202020' : '#fff';
  // The size is missing until the outer view has been laid out, so that view is drawn in any case;
  // with a configuration but no size yet, only its background shows.
  const { size, measured } = useMeasuredSize();
  return (
    <View {...measured} style={[styles.fill, { backgroundColor }]} {...screenTestID('article')}>
      {!hasConfig ? <WithoutConfig /> : null}
      {size && hasConfig ? <ArticleReader navigation={navigation} params={route.params} viewSize={size} /> : null}
    </View>
  );
}

/** Nobody knows yet how articles look. */
const WithoutConfig = () => (useNetInfo()?.isInternetReachable === false ? <NoConnection /> : <ViewWait />);

const styles = StyleSheet.create({ fill: { flex: 1 } });
