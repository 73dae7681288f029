/** Starts the app anew, with nothing kept but what is stored. */
export type ReloadApp = () => Promise<void>;
