/** Large plans take some seconds, and several times as long on a slow device. */
const MOST_SECONDS = 15;

export type TimeLimit = ReturnType<typeof createTimeLimit>;

/** Tells when some work has taken too long, without the time in which it rests or nothing is drawn at all. */
export function createTimeLimit(onOver: () => void) {
  let isAtWork = true;
  let seconds = 0;
  const timer = setInterval(() => {
    if (isAtWork && !document.hidden) seconds++;
    if (seconds === MOST_SECONDS) {
      clearInterval(timer);
      onOver();
    }
  }, 1000);
  return {
    rest: () => {
      isAtWork = false;
    },
    goOn: () => {
      isAtWork = true;
    },
    end: () => clearInterval(timer),
  };
}
