/*
 * Draws the day and the location of an article as one text, for which writePubday receives the two
 * formats of the props together with the dateFormat of the article configuration, undefined
 * without one.
 */
import { Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useArticleConfig } from '../articleConfig';
import { writePubday } from './writePubday';

type Props = {
  pubday: string | undefined;
  pubDateFormat: string;
  location: string | undefined;
  locationDateFormat: string;
  viewStyle: ViewStyle | undefined;
  textStyle: TextStyle | undefined;
};

export function ArticleViewContentPubday({ pubday, location, viewStyle, textStyle, ...formats }: Props) {
  const { dateFormat } = useArticleConfig() ?? {};
  return (
    <View style={viewStyle}>
      <Text style={textStyle}>{writePubday(pubday, location, { ...formats, dateFormat })}</Text>
    </View>
  );
}
