import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { SizeBreak } from '@/config/look/getBreakData';
import { HeaderBack } from './HeaderBack';
import { HeaderLogo } from './HeaderLogo';
import { HeaderTitle } from './HeaderTitle';

/** The header settings of a screen, as `commonGui.headerButtons` and the grid definitions hold them. */
export type HeaderBlock = {
  title?: string | { text?: string; title?: unknown };
  breaks?: (SizeBreak & { logo?: { width?: number; height?: number } })[];
};

type Header = {
  title: HeaderBlock['title'];
  /** Its size, in place of the configured one. */
  logo?: { width?: number; height?: number };
  backgroundColor: string;
  hasBorder: boolean;
  /** Of a screen on the stack, which has a way back where it has no buttons. */
  navigation?: NavigationProp<ParamListBase>;
  left?: ReactNode;
  right?: ReactNode;
};

/** The header of a main screen: its title or the logo, and a row of buttons on either side. */
export function mainNavigationOptions({
  title,
  logo,
  backgroundColor,
  hasBorder,
  navigation,
  left,
  right,
}: Header): NativeStackNavigationOptions {
  const text = typeof title === 'string' ? title : title?.text;
  return {
    title: text ?? '',
    headerTitle: () => {
      if (!text) return <HeaderLogo {...logo} />;
      return typeof title === 'string' ? <HeaderTitle title={title} /> : <HeaderTitle config={title} />;
    },
    headerTitleAlign: 'center',
    headerLeft: ({ canGoBack }) => left ?? (navigation && canGoBack ? <HeaderBack navigation={navigation} /> : null),
    headerRight: () => right,
    headerStyle: { backgroundColor },
    headerShadowVisible: hasBorder,
    headerShown: true,
  };
}
