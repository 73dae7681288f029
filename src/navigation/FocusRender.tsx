import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, memo, type ReactNode } from 'react';

type Props = { children: ReactNode; Wrapper?: ComponentType<{ isFocused: boolean; children: ReactNode }> };

const Kept = memo(
  ({ children }: { children: ReactNode; isFocused: boolean }) => children,
  (_before, { isFocused }) => !isFocused,
);

/** Keeps its children as they were last rendered while the screen is not focused; they catch up when it is again. */
export function FocusRender({ children, Wrapper }: Props) {
  const isFocused = useIsFocused();
  const content = <Kept isFocused={isFocused}>{children}</Kept>;
  return Wrapper ? <Wrapper isFocused={isFocused}>{content}</Wrapper> : content;
}
