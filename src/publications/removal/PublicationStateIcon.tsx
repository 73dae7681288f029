/*
 * Shows one configured icon for an edition and makes it a remove button, an open button or a plain
 * picture. The stored flags and the access go into `chooseStateIcon`, and the entry it returns
 * decides the icon and what a press does. Removal first raises the question in
 * `PublicationViewModal`; the `removeStoredEdition` thunk is dispatched from its yes button.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import type { StateIcon } from '@/config/formats/shared';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import type { EditionDefinition, EditionInfo } from '@/foundation/records/edition';
import { useAppDispatch } from '@/store/hooks';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { editionTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useEditionInfilesystem, useEditionLoaded } from '../tile/editionFlags';
import { useEditionAccess } from '../tile/useEditionAccess';
import { chooseStateIcon } from './chooseStateIcon';
import { PublicationViewModal } from './PublicationViewModal';
import { removeStoredEdition } from './removeStoredEdition';

type Props = {
  config: StateIcon;
  editionInfo: EditionInfo | EditionDefinition | undefined;
  onOpen?: () => void;
};

/** Whether an edition is on the device, can be downloaded or has to be bought; may open or remove it. */
export const PublicationStateIcon = memo(function PublicationStateIcon({ config, editionInfo, onOpen }: Props) {
  const dispatch = useAppDispatch();
  // A value without `uuid` leaves `issue` unset, and then the delete branch below cannot be
  // reached.
  const issue = editionInfo && 'uuid' in editionInfo ? editionInfo : undefined;
  const isLoaded = useEditionLoaded(issue?.uuid) === true;
  // Comparing with `true` turns an unset flag into false. A loaded edition counts as on the device
  // even where the filesystem flag is not set.
  const isOnDevice = useEditionInfilesystem(issue?.uuid) === true || isLoaded;
  const access = useEditionAccess(editionInfo);
  const [isAsking, setAsking] = useState(false);
  const entry = chooseStateIcon(config, isOnDevice, access);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Must stay below the last hook: React needs the same hooks on each render, and an entry can
  // appear or vanish when the edition's state changes.
  if (!entry) return null;

  // The entry's own size wins over the config's. With no `iconSize` in either and a `size` of 18
  // the icon gets 18; with nothing set it gets 12.
  const size = entry.iconSize ?? config.iconSize ?? config.size ?? 12;
  const configured = entry.color ?? config.color;
  const color = configured ? getColorFromConfig(customColors, configured, scheme) : undefined;
  const icon = <IconViewConfig name={entry.iconName} size={size} color={color} />;
  const frame = [getMarginStyles(config), getPaddingStyles(config)];
  if (entry.action === 'delete' && issue) {
    const remove = () => {
      // The dialog closes before the removal has finished, as nothing here waits for the thunk.
      setAsking(false);
      void dispatch(removeStoredEdition(issue.publicationDay ?? '', issue.name ?? issue.id));
    };
    return (
      <>
        <PressArea size={size} style={frame} onPress={() => setAsking(true)} {...editionTestID('delete')}>
          {icon}
        </PressArea>
        {isAsking ? <PublicationViewModal onDelete={remove} onDismiss={() => setAsking(false)} /> : null}
      </>
    );
  }
  // An 'open' entry without `onOpen` falls through to the plain icon, as does a 'delete' entry
  // without an issue.
  if (entry.action === 'open' && onOpen) {
    return (
      <PressArea size={size} style={frame} onPress={() => onOpen()} {...editionTestID('open')}>
        {icon}
      </PressArea>
    );
  }
  return (
    <View style={frame} {...editionTestID(isOnDevice ? 'read' : 'download')}>
      {icon}
    </View>
  );
});
