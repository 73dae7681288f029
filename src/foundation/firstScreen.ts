let stands = Promise.resolve();
let tell = () => {};

/** From now on, what nobody waits for is put off until the first screen stands. */
export function beginStart(): void {
  stands = new Promise((resolve) => {
    tell = resolve;
  });
}

export const endStart = (): void => tell();

export const firstScreenStands = (): Promise<void> => stands;
