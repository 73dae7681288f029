import { lazy, type ReactNode } from 'react';

export type ScreenComponent<Props> = (props: Props) => ReactNode;

/** A screen whose code is loaded when it is first opened. The navigators show that they wait for it. */
export const lazyScreen = <Props extends object>(load: () => Promise<ScreenComponent<Props>>): ScreenComponent<Props> =>
  lazy(async () => ({ default: await load() }));
