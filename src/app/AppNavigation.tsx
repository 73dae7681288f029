/*
 * Wraps the screens in the navigation container and supplies its theme, its deep links and the
 * title of the document. The container is also reachable through navigationRef, for code outside
 * the component tree. An action that no navigator handles goes to openUnknownRoute.
 */
import { DarkTheme, DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { getEnvAppName } from '@/foundation/buildValues';
import { navigationRef } from '@/navigation/navigationRef';
import { useAppDispatch } from '@/store/hooks';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { openUnknownRoute } from './links/openUnknownRoute';
import { useDeepLinkingObject } from './links/useDeepLinkingObject';

function useNavigationTheme(): Theme {
  const isDark = useAppColorScheme() === 'dark';
  const { textColor } = useDefaultColors();
  const background = useListingMainBgndColor();
  const theme = isDark ? DarkTheme : DefaultTheme;
  // Only the background and the text colour are replaced; the rest, such as fonts and borders,
  // stays that of the library's dark or light theme.
  return { ...theme, colors: { ...theme.colors, background, text: textColor } };
}

/**
 * A screen titled "Sport" gives "Sport · " and the app name; without a title the app name stands
 * alone.
 */
const documentTitle = {
  formatter: (options: { title?: string } | undefined) =>
    options?.title ? `${options.title} · ${getEnvAppName()}` : getEnvAppName(),
};

/** Holds which screens are open. In the browser the address bar follows them. */
export function AppNavigation({ children }: { children: ReactNode }) {
  const linking = useDeepLinkingObject();
  const dispatch = useAppDispatch();
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={useNavigationTheme()}
      linking={linking}
      documentTitle={documentTitle}
      onUnhandledAction={(action) => dispatch(openUnknownRoute(action))}
    >
      {children}
    </NavigationContainer>
  );
}
