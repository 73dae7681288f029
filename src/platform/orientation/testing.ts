/*
 * Accepts whatever lock is asked for and resolves without turning anything.
 */
import type { LockOrientation } from './types';

export const lockOrientation: LockOrientation = async () => {};
