import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, memo, type ReactNode } from 'react';

type Props = { children: ReactNode; Wrapper?: ComponentType<{ isFocused: boolean; children: ReactNode }> };

const Drawing = memo(
  ({ children }: { children: ReactNode; isFocused: boolean }) => children,
  (_before, { isFocused }) => !isFocused,
);

/** Keeps the last drawing of its children while the screen is not focused; they catch up when it is again. */
export function FocusRender({ children, Wrapper }: Props) {
  const isFocused = useIsFocused();
  const drawing = <Drawing isFocused={isFocused}>{children}</Drawing>;
  return Wrapper ? <Wrapper isFocused={isFocused}>{drawing}</Wrapper> : drawing;
}
