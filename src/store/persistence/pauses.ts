/** Pauses in long work, which end at once while something can't wait for them. */
export function createPauses() {
  let hurried = 0;
  const waiting = new Set<() => void>();
  return {
    pause: () =>
      new Promise<void>((resolve) => {
        if (hurried > 0) return resolve();
        const resume = () => {
          waiting.delete(resume);
          resolve();
        };
        waiting.add(resume);
        setTimeout(resume);
      }),
    async without(work: () => Promise<void>): Promise<void> {
      hurried += 1;
      for (const resume of waiting) resume();
      await work().finally(() => {
        hurried -= 1;
      });
    },
  };
}
