/*
 * Puts the reader's back button and icon buttons into the navigation header by way of
 * `setOptions`. The options are set again only when the size, the paper, the background or the
 * border changes. The two callbacks go through a ref instead, so a caller may pass new functions
 * on each render without the header being rebuilt.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { getConfigBackgroundColor } from '@/config/look/colors';
import type { AppNavigation } from '@/navigation/routes';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ReaderBack } from './ReaderBack';
import { ReaderButtons } from './ReaderButtons';

type Actions = { onBack: () => void; onButton: (action: string) => void };
type Options = Actions & { width: number; height: number; paper: string | undefined };

/** Gives the screen's header the reader's own buttons. Turning a page leaves it alone. */
export function useReaderHeader({ width, height, paper, ...latest }: Options): void {
  const navigation = useNavigation<AppNavigation>();
  const headerButtons = useConfig('pdfView.headerButtons');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const backgroundColor =
    headerButtons?.backgroundColor && getConfigBackgroundColor(customColors, headerButtons, scheme);
  const hasBorder = headerButtons?.noborder !== true;

  // `latest` holds what is left of the options, `onBack` and `onButton`. The ref takes it as its
  // first value only; the effect below renews it after each render.
  const actions = useRef<Actions>(latest);
  useEffect(() => {
    actions.current = latest;
  });

  // The header functions read `actions.current` at the moment of the press, not when they are
  // built. Passing `latest.onBack` directly would keep the function of the render in which the
  // options were last set.
  useLayoutEffect(() => {
    const options: NativeStackNavigationOptions = {
      headerLeft: () => <ReaderBack width={width} height={height} onPress={() => actions.current.onBack()} />,
      headerRight: () => (
        <ReaderButtons
          width={width}
          height={height}
          paper={paper}
          onPress={(action) => actions.current.onButton(action)}
        />
      ),
      headerShadowVisible: hasBorder,
      ...(backgroundColor ? { headerStyle: { backgroundColor } } : {}),
    };
    navigation.setOptions(options);
  }, [navigation, width, height, paper, backgroundColor, hasBorder]);
}
