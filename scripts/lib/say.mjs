export const say = (text) => console.log(`\n▸ ${text}`);

/** Ends the command with one sentence that tells the reader what to do. */
export function stop(sentence) {
  console.error(`\n✖ ${sentence}\n`);
  process.exit(1);
}
