import { areTestIdsEnabled } from '../buildValues';
import { bufferLogLine } from './logBuffer';
import { toLogText } from './logText';

type LogLevel = 'debug' | 'info' | 'warn' | 'error' | 'console';

export type LogColor = 'blue' | 'green' | 'magenta' | 'mint' | 'orange' | 'red' | 'violet' | 'yellow';

export type Logger = { readonly name: string } & Record<LogLevel, (...values: unknown[]) => void>;

const terminalColors: Record<LogColor, string> = {
  blue: '34',
  green: '32',
  magenta: '35',
  mint: '38;5;121',
  orange: '38;5;208',
  red: '31',
  violet: '38;5;141',
  yellow: '33',
};

const consoleOutput: Record<LogLevel, (text: string) => void> = {
  debug: (text) => console.debug(text),
  info: (text) => console.info(text),
  warn: (text) => console.warn(text),
  error: (text) => console.error(text),
  console: (text) => console.log(text),
};

const isDevelopment = typeof __DEV__ !== 'undefined' && __DEV__;
/** Browser tests read all of it there. Warnings are for publishers too, whose documents most of them are about. */
const hasConsole = isDevelopment || areTestIdsEnabled();

/** Where somebody listens, as browser tests do, each line costs so much that those of a start are written after it. */
const AFTER_START = 1000;
const waiting: (() => void)[] = [];

function writeWaiting(): void {
  for (const output of waiting.splice(0)) output();
}

function print(level: LogLevel, line: string): void {
  const output = () => consoleOutput[level](line);
  const isFirst = waiting.push(output) === 1;
  if (isDevelopment || level === 'warn' || level === 'error') writeWaiting();
  else if (isFirst) setTimeout(writeWaiting, AFTER_START);
}

function write(level: LogLevel, name: string, values: unknown[], color?: LogColor): void {
  // Debug lines come by the hundred while a screen is drawn.
  if (level === 'debug' && !isDevelopment) return;
  const text = toLogText(values);
  bufferLogLine(`${new Date().toISOString()} ${level.toUpperCase()} ${name} | ${text}`);
  if (!hasConsole && level !== 'warn' && level !== 'error') return;
  const line = `${name} | ${text}`;
  print(level, color && isDevelopment ? `\u001b[${terminalColors[color]}m${line}\u001b[0m` : line);
}

const createLogger = (name: string): Logger => ({
  name,
  debug: (...values) => write('debug', name, values),
  info: (...values) => write('info', name, values),
  warn: (...values) => write('warn', name, values),
  error: (...values) => write('error', name, values),
  console: (...values) => write('console', name, values),
});

export const applog = {
  extend: createLogger,
  console: (name: string, text: string) => write('console', name, [text]),
  warn: (value: unknown) => write('warn', 'app', [value]),
  error: (value: unknown) => write('error', 'app', [value]),
};

/** A notable step, coloured on the development console. */
export const logColor = (logger: Logger, color: LogColor, text: string) => write('info', logger.name, [text], color);
