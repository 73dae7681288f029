import { readFileSync } from 'node:fs';
import { Session } from 'node:inspector/promises';
import { SourceMap } from 'node:module';

const bundle = 'dist/android/index.android.bundle';
/** With this the script defines each of its modules, by a function that runs when the module is first used. */
const DEFINE = '__d(';

/** The file that a module comes from; its first function is the bundler's. */
function findSource(sources: SourceMap, lines: string[], first: number): string {
  for (let line = first; line === first || !lines[line]?.startsWith(DEFINE); line++) {
    for (let column = 0; column < (lines[line]?.length ?? 0); column++) {
      const entry = sources.findEntry(line, column);
      if ('originalSource' in entry && entry.originalSource) {
        return entry.originalSource.replace(/^\/(node_modules\/)?/, '');
      }
    }
  }
  return '';
}

/** The modules of the Android app's script that run during some work: files of this project and of packages. */
export async function listModules(work: () => Promise<unknown>): Promise<string[]> {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  await session.post('Profiler.startPreciseCoverage', { callCount: true });
  await work();
  const { result } = await session.post('Profiler.takePreciseCoverage');
  session.disconnect();
  const functions = result
    .filter(({ url }) => url.endsWith('index.android.bundle'))
    .flatMap((script) => script.functions);
  const run = new Set(functions.flatMap(({ ranges: [range] }) => (range?.count ? [range.startOffset] : [])));
  const sources = new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
  const lines = readFileSync(bundle, 'utf8').split('\n');
  const names: string[] = [];
  let offset = 0;
  for (const [line, text] of lines.entries()) {
    if (text.startsWith(DEFINE) && run.has(offset + DEFINE.length)) names.push(findSource(sources, lines, line));
    offset += text.length + 1;
  }
  return names.filter(Boolean).sort();
}
