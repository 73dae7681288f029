import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Every start needs these, and nothing else of what later screens share. */
const startScripts = /\/(openExpoDatabase|parseXml)-[^/]+\.js$/;

/** The modules of a bundled script, each on a line of its own, with the numbers of those that it needs. */
const modulesOf = (script) =>
  [...script.matchAll(/^.*,(\d+),(?:\[([\d,]*)\]|(\{.*\}))\);$/gm)].map(([line, id, list = '', table]) => ({
    id,
    line,
    needs: table ? Object.values(JSON.parse(table)).map(String) : list.split(','),
  }));

const sharedBy = (modules, shared) => modules.flatMap(({ needs }) => needs).filter((id) => shared.has(id));

/** Copies what a script needs of the shared one into it. Of two copies of a module, the page takes the first. */
function standAlone(file, shared) {
  const copied = new Set();
  let missing = sharedBy(modulesOf(readFileSync(file, 'utf8')), shared);
  while (missing.length > 0) {
    for (const id of missing) copied.add(id);
    const modules = [...copied].map((id) => shared.get(id));
    missing = sharedBy(modules, shared).filter((id) => !copied.has(id));
  }
  writeFileSync(file, [readFileSync(file, 'utf8'), ...[...copied].map((id) => shared.get(id).line)].join('\n'));
}

/**
 * What several later screens share has a script of its own. The page names it, and the first of them brings it; the page
 * also names those that come without it.
 */
export function deferSharedScript(folder) {
  const page = join(folder, 'index.html');
  const text = readFileSync(page, 'utf8');
  const [tag, path] = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/.exec(text) ?? [];
  if (!tag) throw new Error('the build has no script that later screens share');
  const shared = new Map(modulesOf(readFileSync(join(folder, path), 'utf8')).map((module) => [module.id, module]));
  if (shared.size === 0)
    throw new Error('the modules of the shared script can’t be told apart: has the bundler’s output changed?');
  const names = readdirSync(join(folder, dirname(path))).filter((name) => name.endsWith('.js'));
  const alone = names
    .map((name) => `${dirname(path)}/${name}`)
    .filter((script) => {
      if (startScripts.test(script)) standAlone(join(folder, script), shared);
      return (
        startScripts.test(script) ||
        sharedBy(modulesOf(readFileSync(join(folder, script), 'utf8')), shared).length === 0
      );
    });
  writeFileSync(page, text.replace(tag, `<link rel="shared-code" href="${path}" data-without="${alone.join(' ')}">`));
}
