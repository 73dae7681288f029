/*
 * Turns a button config into a pressable area with text and icon; the caller supplies the action
 * and decides whether it is dimmed.
 */
import { StyleSheet, Text } from 'react-native';
import type { SettingsButton } from '@/config/formats/cells/settingsParts';
import { getJustifyStyles } from '@/config/look/arrangement';
import { PressArea } from '@/ui/kit/PressArea';
import { settingsTestID } from '@/ui/kit/testIds';
import { StyledIcon } from './StyledIcon';
import { textOf } from './textOf';
import { useElementStyles } from './useElementStyles';

/**
 * `isDimmed` does two things at once: it blocks presses and fades the button.
 */
type Props = { config: SettingsButton; isDimmed?: boolean; testId: string; onPress: () => void };

/** A button that the publisher has designed, with its icon behind the text. */
export function StyledButton({ config, isDimmed = false, testId, onPress }: Props) {
  const look = useElementStyles();
  // The config is spread after the centring defaults, so its own alignment wins. The dimmed style
  // comes last, so its opacity of 0.25 holds over one set by the config.
  return (
    <PressArea
      disabled={isDimmed}
      onPress={onPress}
      style={[
        styles.button,
        getJustifyStyles({ justifyContent: 'center', alignItems: 'center', ...config }),
        look.box(config),
        isDimmed && styles.dimmed,
      ]}
      {...settingsTestID(testId)}
    >
      <Text style={look.text(config)}>{textOf(config)}</Text>
      <StyledIcon icon={config.icon} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', padding: 8 },
  dimmed: { opacity: 0.25 },
});
