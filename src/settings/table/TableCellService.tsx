/*
 * Draws a block with a title, a label, contact buttons and a closing text. The phone button dials
 * the text of its own label, and the mail button opens the route that its config names. Either one
 * may be missing, and without a contact the whole line of buttons goes.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import type { AppNavigation } from '@/navigation/routes';
import { FittedText } from '@/ui/kit/FittedText';
import { PressArea } from '@/ui/kit/PressArea';
import { StyledIcon } from '../StyledIcon';
import { StyledText } from '../StyledText';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { dial } from './dial';

/**
 * Taken from the phone entry but used for mail as well, so both entries must keep the same shape
 * for what the button draws.
 */
type Button = NonNullable<SettingsElement['contact']>['phone'];

function ContactButton({ button, onPress }: { button: NonNullable<Button>; onPress: () => void }) {
  const look = useElementStyles();
  return (
    <PressArea onPress={onPress} style={[styles.button, look.box(button)]}>
      <StyledIcon icon={button.icon} />
      <View style={styles.label}>
        <FittedText isFitted style={look.text(button.label)}>
          {textOf(button.label)}
        </FittedText>
      </View>
    </PressArea>
  );
}

/** How the reader reaches the publisher's service. */
export function TableCellService({ config }: { config: SettingsElement }) {
  const navigation = useNavigation<AppNavigation>();
  const look = useElementStyles();
  // The empty object lets both be undefined when no contact is configured.
  const { phone, mail } = config.contact ?? {};
  const write = () => {
    // A mail entry without a component still shows its button, whose press then does nothing.
    if (!mail?.component) return;
    const mainTitle = locale('screen.title.settings');
    openRoute(navigation, mail.component, { sharingAllowed: true, config: mail.configMail, mainTitle });
  };
  // White is used only where the config gives the block no background.
  return (
    <View style={look.box(config, '#fff')}>
      <StyledText element={config.title} />
      <StyledText element={config.label} />
      {config.contact ? (
        <View style={styles.buttons}>
          {phone ? <ContactButton button={phone} onPress={() => void dial(textOf(phone.label))} /> : null}
          <View style={styles.gap} />
          {mail ? <ContactButton button={mail} onPress={write} /> : null}
        </View>
      ) : null}
      <StyledText element={config.info} />
    </View>
  );
}

/**
 * Two buttons and the gap share the width as 5, 1 and 5 parts. The gap is drawn for a single
 * button too, which then takes 5 of 6 parts.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { flex: 5, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  gap: { flex: 1 },
  label: { flexShrink: 1 },
});
