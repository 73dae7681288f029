/*
 * Finds an icon by name in the configuration and hands its file name to `IconView`, together with
 * size, colour and style.
 */
import { memo, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { IconView } from './IconView';
import { buildIconData, type Icons } from './icons';

const log = applog.extend('IconViewConfig');

type Props = { name?: string; size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** The icon that the configuration lists under the name. */
export const IconViewConfig = memo(function IconViewConfig({ name, ...look }: Props) {
  const icon = buildIconData(useConfig<Icons>('icons'), name);
  const isUnknown = !icon;

  // Depends on the name too, so going from one unknown name to another logs again.
  useEffect(() => {
    if (isUnknown) log.error(`unknown icon '${name}'`);
  }, [isUnknown, name]);

  // An unknown name gives no file name, so `IconView` draws its orange square and logs an error as
  // well, before the one from here, because effects of children run first.
  return <IconView filename={icon?.filename} {...look} />;
});
