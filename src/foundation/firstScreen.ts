type Signal = { isGiven: boolean; given: Promise<void>; give: () => void };

function createSignal(): Signal {
  let resolve = () => {};
  const given = new Promise<void>((tell) => {
    resolve = tell;
  });
  const signal: Signal = {
    isGiven: false,
    given,
    give() {
      signal.isGiven = true;
      resolve();
    },
  };
  return signal;
}

const past: Signal = { isGiven: true, given: Promise.resolve(), give: () => {} };
let drawing = past;
let start = past;
let prepareOthers = async () => {};

/** From now on, what nobody waits for is put off until the first screen stands. `prepare` gets ready what it needs. */
export function beginStart(prepare: () => Promise<void>): void {
  drawing = createSignal();
  start = createSignal();
  prepareOthers = prepare;
}

export const endDrawing = (): Promise<void> => prepareOthers().finally(drawing.give);
export const endStart = (): void => start.give();

/** Resolves when the reader sees the first screen. Features that it doesn't show load their code after that. */
export const firstScreenIsDrawn = (): Promise<void> => drawing.given;
export const isFirstScreenDrawn = (): boolean => drawing.isGiven;

/** Resolves a little later, when the first screen has had the device for itself. */
export const firstScreenStands = (): Promise<void> => start.given;
