/*
 * Lets a test play the device: it sets the app's state and sends memory warnings by hand.
 */
import { createListeners } from '../listeners';
import type { AppStateEvents, AppStateName } from './types';

let state: AppStateName = 'active';
const changes = createListeners<AppStateName>();
const warnings = createListeners<void>();

export const appStateEvents: AppStateEvents = {
  current: () => state,
  onChange: changes.add,
  onMemoryWarning: warnings.add,
};

export function changeAppState(next: AppStateName): void {
  // Set before the listeners are told, so that one asking for current() gets the new state.
  state = next;
  changes.tell(next);
}

export const warnOfLowMemory = (): void => warnings.tell();
