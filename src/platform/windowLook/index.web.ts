import type { DressWindow } from './types';

/** The alerts take the colours by these names. */
export const dressWindow: DressWindow = ({ isDark, background, ...colors }) => {
  const { style } = document.documentElement;
  style.colorScheme = isDark ? 'dark' : 'light';
  style.background = background;
  for (const [name, color] of Object.entries(colors)) style.setProperty(`--app-${name}`, color);
};
