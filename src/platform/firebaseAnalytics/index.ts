/*
 * Passes calls on to Firebase Analytics. Each method gets the package and its client from `load`,
 * which checks the build first and imports only then, so a build without Firebase gets a rejected
 * promise and not a crash while loading.
 */
import { buildExtra } from '../buildExtra';
import type { FirebaseAnalytics } from './types';

/** Without the publisher's file the native half isn't built, and the package would fail while it loads. */
const isPartOfApp = () => Boolean(buildExtra().GOOGLE_SERVICES_FILE);

async function load() {
  if (!isPartOfApp()) throw new Error('Firebase Analytics is not part of the app.');
  const client = await import('@react-native-firebase/analytics');
  return { client, analytics: client.getAnalytics() };
}

export const firebaseAnalytics: FirebaseAnalytics = {
  async switchOnCollection() {
    const { client, analytics } = await load();
    await client.setAnalyticsCollectionEnabled(analytics, true);
  },
  async switchOffCollection() {
    // With no Firebase there is nothing to switch off, so this resolves where the other two
    // reject.
    if (!isPartOfApp()) return;
    const { client, analytics } = await load();
    await client.setAnalyticsCollectionEnabled(analytics, false);
  },
  async logScreenView(view) {
    const { client, analytics } = await load();
    await client.logScreenView(analytics, view);
  },
};
