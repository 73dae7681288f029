/*
 * Draws a button with an optional icon and text, styled by the delete part of the archive's
 * configuration. A press calls onDelete directly; the removal and the refresh of the list are up
 * to the caller. The item index serves only to tell the buttons apart by their test ids.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { FilteredPublicationListConfig } from '@/config/formats/cells/filteredPublicationList';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/**
 * The configuration may be missing, but onDelete is required: ArchiveTile renders this component
 * only if it has such a function.
 */
type Props = { config: FilteredPublicationListConfig['delete']; itemIndex: number; onDelete: () => void };

/** Takes the edition above it off the device, without a question. */
export function EditionFilesystemOptions({ config, itemIndex, onDelete }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Each part may be missing. Without icon and text the area stays pressable and keeps its
  // localized accessibility label, which also steps in if the text has no title. An icon without
  // details of its own becomes an orange calendar-alt of size 20.
  const { frame, icon, text } = config ?? {};
  return (
    <PressArea
      onPress={onDelete}
      accessibilityLabel={text?.title ?? locale('publications.titleRemoveEdition')}
      style={[styles.frame, getMarginStyles(frame), getBoxStyles(customColors, frame, scheme), getJustifyStyles(frame)]}
      {...editionTestID('delete', itemIndex)}
    >
      {icon ? (
        <View style={[getMarginStyles(icon), getPaddingStyles(icon)]}>
          <IconViewConfig
            name={icon.name ?? 'calendar-alt'}
            size={icon.size ?? 20}
            color={getConfigColor(customColors, icon, scheme, 'orange')}
          />
        </View>
      ) : null}
      {text ? (
        <Text style={[getMarginStyles(text), getPaddingStyles(text), getTextElementStyles(customColors, text, scheme)]}>
          {text.title}
        </Text>
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({ frame: { flexDirection: 'row' } });
