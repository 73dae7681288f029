import { documents } from '@/platform/documents';
import { bufferLogLine, takeLogLines } from './logBuffer';

const FOLDER = `${documents.root}logs/`;
const MOST_CHARACTERS = 256 * 1024;
const FLUSH_INTERVAL = 10_000;
const DAY = 24 * 60 * 60 * 1000;

let file: { path: string; text: string } | undefined;
let writing: Promise<void> = Promise.resolve();

/** The names sort by time. */
const newPath = () => `${FOLDER}${new Date().toISOString().replace(/[:.]/g, '-')}.log`;

async function writeBuffer(): Promise<void> {
  const lines = takeLogLines();
  if (lines.length === 0) return;
  if (!file || file.text.length > MOST_CHARACTERS) file = { path: newPath(), text: '' };
  file.text += `${lines.join('\n')}\n`;
  try {
    await documents.write(file.path, file.text);
  } catch (error) {
    bufferLogLine(`log file not written: ${error}`);
  }
}

/** Writes the buffered lines to the current log file. Never rejects. */
export function flushFileTransport(): Promise<void> {
  writing = writing.then(writeBuffer);
  return writing;
}

/** Writes the buffered lines from time to time; returns the function that stops it. */
export function startLogFiles(): () => void {
  const timer = setInterval(flushFileTransport, FLUSH_INTERVAL);
  return () => clearInterval(timer);
}

/** The oldest first. */
export async function listLogfiles(): Promise<string[]> {
  return (await documents.list(FOLDER)).map((name) => FOLDER + name);
}

export async function getLastLogfileAsString(): Promise<string> {
  await flushFileTransport();
  const newest = (await listLogfiles()).at(-1);
  if (!newest) throw new Error('There is no log file');
  return documents.readText(newest);
}

/** Removes the log files older than the given days; 3 when there is no number. */
export async function reorgLogfiles(keepDays?: number): Promise<void> {
  const limit = Date.now() - (keepDays || 3) * DAY;
  try {
    for (const path of await listLogfiles()) {
      const facts = await documents.info(path);
      if (path !== file?.path && facts.exists && facts.modified < limit) await documents.remove(path);
    }
  } catch (error) {
    bufferLogLine(`old log files not removed: ${error}`);
  }
}
