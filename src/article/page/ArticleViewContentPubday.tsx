import { Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { writePubday } from './writePubday';

type Props = {
  pubday: string | undefined;
  pubDateFormat: string;
  location: string | undefined;
  locationDateFormat: string;
  viewStyle: ViewStyle | undefined;
  textStyle: TextStyle | undefined;
};

export const ArticleViewContentPubday = ({ pubday, location, viewStyle, textStyle, ...formats }: Props) => (
  <View style={viewStyle}>
    <Text style={textStyle}>{writePubday(pubday, location, formats)}</Text>
  </View>
);
