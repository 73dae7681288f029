import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { ClampedText } from './ClampedText';
import { PressArea } from './PressArea';
import { splitLinks } from './splitLinks';

const log = applog.extend('ReadMoreText');

type Props = {
  text: string;
  lines: number;
  textStyle?: StyleProp<TextStyle>;
  readMoreStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  /** In place of the app's web view, for links to web pages. */
  openPage?: (url: string) => void;
};

/** A text cut to some lines, with a toggle for the rest and links that open. */
export function ReadMoreText({ text, lines, textStyle, readMoreStyle, allowFontScaling, openPage }: Props) {
  const navigation = useNavigation<NavigationProp<{ WebViewScreen: { url: string } }>>();
  const [isCollapsed, setIsCollapsed] = useState(true);
  const [hasMore, setHasMore] = useState(false);

  const open = (link: string, url: string) => {
    if (link.startsWith('http')) {
      if (openPage) openPage(url);
      else navigation.navigate('WebViewScreen', { url });
    } else Linking.openURL(url).catch((error: unknown) => log.warn(`cannot open the link: ${error}`));
  };
  return (
    <View>
      <ClampedText
        lines={isCollapsed ? lines : undefined}
        style={textStyle}
        allowFontScaling={allowFontScaling}
        onCut={() => setHasMore(true)}
      >
        {splitLinks(text).map(({ text: part, url }, index) =>
          url ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text keep their places
            <Text key={index} accessibilityRole="link" style={styles.link} onPress={() => open(part, url)}>
              {part}
            </Text>
          ) : (
            part
          ),
        )}
      </ClampedText>
      {hasMore ? (
        <PressArea
          size={20}
          style={styles.toggle}
          accessibilityState={{ expanded: !isCollapsed }}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          <Text style={readMoreStyle} allowFontScaling={allowFontScaling}>
            {isCollapsed ? 'Mehr' : 'Weniger'}
          </Text>
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { color: '#2980b9', textDecorationLine: 'underline', fontStyle: 'italic', fontWeight: 'bold' },
  toggle: { alignSelf: 'flex-start' },
});
