/*
 * Draws a heading, and turns it into a press area that opens the version dialog when its
 * configured text holds the version placeholder.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { PressArea } from '@/ui/kit/PressArea';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { VersionModal } from '../version/VersionModal';
import { fillVersion } from './fillText';

/** A heading between the rows. One that names the app's version tells more of it when it is pressed. */
export function TableCellTitle({ config }: { config: SettingsElement }) {
  const look = useElementStyles();
  // The dialog is mounted only while this is true, so it starts afresh at each opening.
  const [isOpen, setIsOpen] = useState(false);
  const text = textOf(config.label);
  const shown = <Text style={look.text(config.label)}>{fillVersion(text)}</Text>;
  // Looks at the configured text, since in the filled one the placeholder has already given way to
  // the version.
  if (!text.includes('%APPVERSION%')) {
    return (
      <View role="heading" style={look.spacing(config)}>
        {shown}
      </View>
    );
  }
  return (
    <>
      <PressArea onPress={() => setIsOpen(true)} style={look.spacing(config)}>
        {shown}
      </PressArea>
      {isOpen ? <VersionModal onDismiss={() => setIsOpen(false)} /> : null}
    </>
  );
}
