import type { BuildExtra } from './types';

/** On Node the values come from the environment, as they do when the app is built. */
export const buildExtra: BuildExtra = () => process.env;
