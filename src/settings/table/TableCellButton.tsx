/*
 * Draws one configured button inside a press area that is disabled as long as no onPress is
 * passed.
 */
import { Text, View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { PressArea } from '@/ui/kit/PressArea';
import { settingsTestID } from '@/ui/kit/testIds';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';

/** A button, whose effect is up to the view that shows it. */
export function TableCellButton({ config, onPress }: { config: SettingsElement; onPress?: () => void }) {
  const look = useElementStyles();
  const text = textOf(config.label);
  // The action names the button for tests. An empty one falls through to the label, where a run of
  // blanks becomes one underscore: "Jetzt kaufen" gives button_jetzt_kaufen.
  const name = config.action || text.toLowerCase().replace(/\s+/g, '_') || 'unknown';
  return (
    <PressArea disabled={!onPress} onPress={onPress} style={look.spacing(config)} {...settingsTestID(`button_${name}`)}>
      <View style={look.box(config.button)}>
        <Text style={look.text(config.label)}>{text}</Text>
      </View>
    </PressArea>
  );
}
