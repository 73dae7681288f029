import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Else Android would take it away with the first view, in which nothing stands yet. */
export const keepSplashScreen = () => void preventAutoHideAsync().catch(() => {});

export const endSplashScreen = () => void hideAsync().catch(() => {});
