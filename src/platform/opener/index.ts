/*
 * Passes each request on to React Native's Linking, whose rejections reach the caller unchanged.
 */
import { Linking } from 'react-native';
import type { Opener } from './types';

export const opener: Opener = {
  canOpen: (address) => Linking.canOpenURL(address),
  async open(address) {
    await Linking.openURL(address);
  },
  openAppSettings: () => Linking.openSettings(),
};
