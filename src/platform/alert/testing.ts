import type { ShowAlert } from './types';

/** Presses the last button at once. */
export const showAlert: ShowAlert = async (_title, _message, buttons = ['OK']) => buttons.length - 1;
