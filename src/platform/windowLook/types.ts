export type WindowLook = {
  isDark: boolean;
  background: string;
  /** Of dialogs that the platform draws. */
  surface: string;
  text: string;
  line: string;
  accent: string;
  onAccent: string;
};

/** Colours for what lies around and under the app's own views. */
export type DressWindow = (look: WindowLook) => void;
