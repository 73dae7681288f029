import type { ReactNode } from 'react';
import { ViewWait } from '@/ui/kit/ViewWait';
import { lazyComponent } from '@/ui/lazyComponent';

export type ScreenComponent<Props> = (props: Props) => ReactNode;

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Props extends object>(load: () => Promise<ScreenComponent<Props>>): ScreenComponent<Props> =>
  lazyComponent(load, <ViewWait />);
