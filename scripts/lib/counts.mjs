const sum = (output, pattern) => [...output.matchAll(pattern)].reduce((total, match) => total + Number(match[1]), 0);

/** Reads the closing lines of Jest. */
export function countJest(output) {
  const line = output.split('\n').findLast((text) => text.startsWith('Tests:')) ?? '';
  return { passed: sum(line, /(\d+) passed/g), failed: sum(line, /(\d+) failed/g) };
}

/** Reads the closing lines of Node's test runner. */
export const countNode = (output) => ({
  passed: sum(output, /^[#ℹ] pass (\d+)$/gm),
  failed: sum(output, /^[#ℹ] fail (\d+)$/gm),
});

/** Reads the line that the walks on a server end with. */
export const countWalks = (output) => ({
  passed: output.match(/^✔/gm)?.length ?? 0,
  failed: output.match(/^✖/gm)?.length ?? 0,
});
