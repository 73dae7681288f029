/*
 * Draws a remove button in the corner of a cover, scaled with the cover's width. A press sets
 * local state that mounts `PublicationViewModal`; its yes closes the question and dispatches
 * `removeStoredEdition` for the given day and edition, while its no merely closes it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ConfigValue } from '@/config/formats/configPath';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch } from '@/store/hooks';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { PublicationViewModal } from './PublicationViewModal';
import { removeStoredEdition } from './removeStoredEdition';

type Props = {
  conf: ConfigValue<'epaper.removePublication'>;
  pubday: string;
  edition: string;
  /** Of the cover on which the button lies. */
  width: number;
  /**
   * Goes into the test id alone. It is compared with undefined, so index 0 still gives a numbered
   * id.
   */
  itemIndex?: number;
};

const DEFAULT_SIZE = 25;
/**
 * The lower bound holds after scaling, so a configured size of 10 comes out as 15 even on a cover
 * of full width.
 */
const SMALLEST_SIZE = 15;
/** The cover's width at which the button has its configured size. */
const FULL_WIDTH = 330;

/**
 * Scales linearly with the cover. The default 25 stays 25 at width 330 and becomes 50 at 660; at
 * 165 it would be 12.5 and is lifted to 15. A configured size of 0 counts as unset because of
 * `||`.
 */
export const sizeRemoveButton = (size: number | undefined, width: number): number =>
  Math.max(((size || DEFAULT_SIZE) * width) / FULL_WIDTH, SMALLEST_SIZE);

/** Takes a stored edition off the device, after a question. */
export function RemoveEditionButton({ conf, pubday, edition, width, itemIndex }: Props) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const [isAsking, setAsking] = useState(false);
  const { icon } = conf;
  const size = sizeRemoveButton(icon?.size, width);
  const backgroundColor = getConfigBackgroundColor(customColors, conf, scheme);
  const remove = () => {
    setAsking(false);
    void dispatch(removeStoredEdition(pubday, edition));
  };
  return (
    <>
      <PressArea
        size={size}
        accessibilityLabel={locale('publications.titleRemoveEdition')}
        testID={itemIndex === undefined ? 'test_edition_remove' : `test_edition_delete_${itemIndex}`}
        onPress={() => setAsking(true)}
        style={[styles.button, { width: size, height: size, backgroundColor }]}
      >
        <IconViewConfig name={icon?.name} size={size} color={getConfigColor(customColors, icon, scheme)} />
      </PressArea>
      {isAsking ? <PublicationViewModal onDelete={remove} onDismiss={() => setAsking(false)} /> : null}
    </>
  );
}

/**
 * Absolute placement refers to the parent element, so the button has to be rendered inside the
 * cover's own box to land in its corner.
 */
const styles = StyleSheet.create({ button: { position: 'absolute', top: 4, right: 4 } });
