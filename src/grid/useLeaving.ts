import { useEffect } from 'react';
import { getTopNavigation } from '@/navigation/getTopNavigation';
import { removeSpecificScreens } from '@/navigation/removeSpecificScreens';
import type { AppNavigation } from '@/navigation/routes';

/** Takes a passing screen off the stack as soon as another one covers it. */
export function useLeaving(navigation: AppNavigation, name: string, isPassing: boolean): void {
  useEffect(() => {
    if (!isPassing) return;
    return navigation.addListener('blur', () => {
      const isCovered = getTopNavigation(navigation)
        .getState()
        .routes.some((route) => route.name === name);
      if (isCovered) removeSpecificScreens({ navigation, screensToRemove: [name] });
    });
  }, [navigation, name, isPassing]);
}
