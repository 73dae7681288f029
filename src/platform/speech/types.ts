export type SpokenText = {
  text: string;
  /** Such as "de". Without a voice for it the device speaks with the one it has. */
  language: string;
  /** 1 is the voice's own speed. */
  rate: number;
  /** The text was spoken to its end. Not called for a text that was stopped. */
  onDone: () => void;
  /** There is no voice, or it broke off. */
  onError: (error: unknown) => void;
};

/** The device's voice. It says one text at a time. */
export type Speech = {
  /** Ends what is being said, and says this. */
  speak(spoken: SpokenText): void;
  stop(): void;
};
