/*
 * Answers for Firebase Analytics in browsers: switching on and logging reject, while switching off
 * has nothing to do and succeeds.
 */
import type { FirebaseAnalytics } from './types';

const refuse = () => Promise.reject(new Error('Firebase Analytics is part of the Android app only.'));

export const firebaseAnalytics: FirebaseAnalytics = {
  switchOnCollection: refuse,
  switchOffCollection: async () => {},
  logScreenView: refuse,
};
