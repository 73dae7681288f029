/*
 * Feeds chooseTabs with the configured bar, the reader's choice and the device, and runs again
 * when the window changes its size.
 */
import { useWindowDimensions } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { type ChosenTabs, chooseTabs } from '@/navigation/chooseTabs';
import { useAppSelector } from '@/store/hooks';
import { useDeviceType } from '@/ui/device/useDeviceType';

/**
 * Shared, so that renders without a configuration return the same object.
 */
const none: ChosenTabs = { shown: [], more: [] };

/** The tabs of the bottom bar on this device. */
export function useTabs(): ChosenTabs {
  const tabbar = useConfig('tabbar');
  const choice = useAppSelector((state) => state.settingsReducer.bottomLineConfig);
  const { width, height } = useWindowDimensions();
  const type = useDeviceType();
  return tabbar ? chooseTabs(tabbar, choice, { type, width, height }) : none;
}
