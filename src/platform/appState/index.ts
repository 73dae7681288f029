/*
 * Passes on React Native's app state and memory warnings, with the state reduced to three names.
 * Both subscriptions return the function that ends them.
 */
import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateEvents, AppStateName } from './types';

/**
 * Whatever is neither active nor inactive, such as iOS's 'unknown', counts as background.
 */
const toName = (status: AppStateStatus): AppStateName =>
  status === 'active' || status === 'inactive' ? status : 'background';

export const appStateEvents: AppStateEvents = {
  current: () => toName(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(toName(status)));
    return () => subscription.remove();
  },
  onMemoryWarning(listener) {
    const subscription = AppState.addEventListener('memoryWarning', () => listener());
    return () => subscription.remove();
  },
};
