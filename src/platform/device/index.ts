/*
 * Gathers facts about the device from Expo and React Native. Name, model, system and kind are read
 * once on import, with a fallback where a value is null; window, user agent and identifier are
 * asked for at each call.
 */
import { getAndroidId } from 'expo-application';
import * as Device from 'expo-device';
import { Dimensions } from 'react-native';
import { getUserAgent } from 'react-native-device-info';
import type { DeviceFacts, DeviceKind } from './types';

/**
 * Types without an entry, and an unknown type, end as 'other'.
 */
const kinds: { [type in Device.DeviceType]?: DeviceKind } = {
  [Device.DeviceType.PHONE]: 'phone',
  [Device.DeviceType.TABLET]: 'tablet',
  [Device.DeviceType.DESKTOP]: 'desktop',
};

export const deviceFacts: DeviceFacts = {
  name: Device.deviceName ?? '',
  model: Device.modelName ?? '',
  systemName: Device.osName ?? 'Android',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
  kind: (Device.deviceType && kinds[Device.deviceType]) || 'other',
  // Read anew each time, as turning the device or splitting the screen changes it.
  window() {
    const { width, height, scale } = Dimensions.get('window');
    return { width, height, pixelRatio: scale };
  },
  userAgent: getUserAgent,
  deviceId: async () => getAndroidId() ?? '',
};
