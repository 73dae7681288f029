/*
 * Draws one pressable item for each edition on offer, styled by the configuration as selected or
 * unselected. It holds no state: the list, the chosen ones and the change on a press come from
 * `choice`, which the page owns and later stores.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { EditionPickerConfig } from '@/config/formats/messages/onboarding';
import { getFlexStyles, getJustifyStyles } from '@/config/look/arrangement';
import { member } from '@/config/look/element';
import { PressArea } from '@/ui/kit/PressArea';
import { onboardingTestID } from '@/ui/kit/testIds';
import { useElementStyles } from '../useElementStyles';
import type { useEditionChoice } from './useEditionChoice';

type Props = { config: EditionPickerConfig; choice: ReturnType<typeof useEditionChoice> };

/** The editions to choose from. */
export function EditionPicker({ config, choice }: Props) {
  const look = useElementStyles();
  // Without `multiSelection` the items are announced as radio buttons, otherwise as checkboxes.
  // This affects only the role; the rule for choosing lies in `choice`.
  const { frame, itemSelected, itemUnselected, multiSelection = false } = config;
  return (
    <View style={[look.spacing(frame), getJustifyStyles(frame), getFlexStyles(frame)]}>
      {choice.editions.map((edition) => {
        // Compares by identity, so `chosen` must hold the same objects as `editions`, not copies.
        const isChosen = choice.chosen.includes(edition);
        const item = isChosen ? itemSelected : itemUnselected;
        // A height that is missing, 0 or not a plain number, such as "50%", falls back to 40.
        return (
          <PressArea
            key={edition.name}
            accessibilityRole={multiSelection ? 'checkbox' : 'radio'}
            accessibilityState={{ checked: isChosen }}
            onPress={() => choice.choose(edition)}
            style={[styles.item, look.box(item?.frame), { minHeight: Number(member(item?.frame, 'height')) || 40 }]}
            {...onboardingTestID(`edition_${edition.name}`)}
          >
            <Text style={look.text(item?.label)}>{edition.title || edition.shortname}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ item: { alignItems: 'center', justifyContent: 'center' } });
