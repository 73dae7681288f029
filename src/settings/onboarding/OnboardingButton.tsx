/*
 * Draws a button from its configuration, with defaults for whatever the frame leaves open, and
 * gives it a test id derived from its action or label. What a press does is up to the caller.
 */
import { StyleSheet, Text } from 'react-native';
import type { OnboardingButton as ButtonConfig } from '@/config/formats/messages/onboarding';
import { getJustifyStyles } from '@/config/look/arrangement';
import { PressArea } from '@/ui/kit/PressArea';
import { onboardingTestID } from '@/ui/kit/testIds';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useBlockWidth } from './useBlockWidth';

const names: Record<string, string> = {
  askConsent: 'consent',
  askNotification: 'notification',
  connectAsSubscriber: 'login',
};

/**
 * A listed action wins over the label. Otherwise the lower-cased text decides, and "überspringen"
 * is tried first: "Weiter" gives `next`, "Überspringen und weiter" gives `skip`.
 */
function nameOf({ action, label }: ButtonConfig): string {
  const text = textOf(label).toLowerCase();
  if (action && names[action]) return names[action];
  if (text.includes('überspringen')) return 'skip';
  return text.includes('weiter') ? 'next' : 'action';
}

/** A button of the welcome; nothing without a frame. */
export function OnboardingButton({ button, onPress }: { button: ButtonConfig | undefined; onPress: () => void }) {
  const look = useElementStyles();
  const width = useBlockWidth(button?.frame);
  // Comes after the hooks, which must run even when there is no button.
  if (!button?.frame) return null;
  const { frame, label } = button;
  // The order of styles counts: the centring gives way to the frame's own values, while the width
  // and least height stand last and win over `look.box`. A height of 0 or none becomes 40.
  return (
    <PressArea
      onPress={onPress}
      style={[
        styles.button,
        getJustifyStyles({ justifyContent: 'center', alignItems: 'center', alignSelf: 'center', ...frame }),
        look.box(frame),
        { width, minHeight: frame.height || 40 },
      ]}
      {...onboardingTestID(`button_${nameOf(button)}`)}
    >
      <Text style={[look.text(label), look.spacing(label)]}>{textOf(label)}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: 'column' } });
