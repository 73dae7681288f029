import { StyleSheet, Text, View } from 'react-native';
import type { ClampedTextProps } from './clampedTextProps';

/** A cut text reports only the lines that it shows, so an unseen copy tells how many there are. */
export function ClampedText({ lines, style, allowFontScaling, onCut, children }: ClampedTextProps) {
  return (
    <View>
      <Text style={style} allowFontScaling={allowFontScaling} numberOfLines={lines} ellipsizeMode="tail">
        {children}
      </Text>
      {lines === undefined ? null : (
        <View style={styles.unseen} pointerEvents="none" importantForAccessibility="no-hide-descendants">
          <Text
            style={style}
            allowFontScaling={allowFontScaling}
            onTextLayout={({ nativeEvent }) => {
              if (nativeEvent.lines.length > lines) onCut();
            }}
          >
            {children}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', left: 0, right: 0, opacity: 0 } });
