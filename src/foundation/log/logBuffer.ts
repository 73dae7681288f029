const MOST_LINES = 5000;

let lines: string[] = [];

export function bufferLogLine(line: string): void {
  lines.push(line);
  if (lines.length > MOST_LINES) lines = lines.slice(-MOST_LINES / 2);
}

/** Hands the waiting lines over and forgets them. */
export function takeLogLines(): string[] {
  const taken = lines;
  lines = [];
  return taken;
}
