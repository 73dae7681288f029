/**
 * Holds the import rules that dependency-cruiser checks, each of them an error when broken. The
 * order of the layers yields one ban per layer, and the folders found on disk yield the pattern
 * for single servers, so a new layer or server needs only its entry or its folder. The other rules
 * keep app, publisher and test code apart by their paths.
 */
const { existsSync, readdirSync } = require('node:fs');

// Lowest layer first: a file may import from its own layer and from those before it.
const layers = [
  'platform',
  'foundation',
  'store',
  'files',
  'config',
  'ui',
  'navigation',
  'account',
  'backends',
  'download',
  'tracking',
  'grid',
  'article',
  'publications',
  'pdf',
  'cells',
  'search',
  'media',
  'notifications',
  'settings',
  'app',
];
const rule = (name, from, to) => ({ name, severity: 'error', from, to });
/**
 * Bars each layer from those after it: "media" may not import from notifications, settings or app.
 * The last layer has nothing above it and so gets no rule.
 */
const upward = layers
  .slice(0, -1)
  .map((layer, i) =>
    rule(`${layer}-imports-upward`, { path: `^src/${layer}/` }, { path: `^src/(${layers.slice(i + 1).join('|')})/` }),
  );

/**
 * Absolute, so the search for servers doesn't depend on the folder that the check is started from.
 */
const backends = `${__dirname}/src/backends`;
/** The folders of single e-paper servers. */
const servers = readdirSync(backends).filter((name) => existsSync(`${backends}/${name}/backend.ts`));

module.exports = {
  forbidden: [
    ...upward,
    rule(
      'servers-only-through-their-backend',
      { path: '^src/', pathNot: '^src/backends/' },
      { path: `^src/backends/(${servers.join('|')})/` },
    ),
    rule('app-and-publisher-apart', { path: '^src/' }, { path: '^(publisher|e2e|benchmarks|scripts|walks)/' }),
    rule('publisher-and-app-apart', { path: '^publisher/' }, { path: '^src/' }),
    rule(
      'react-dom-only-on-web',
      { path: '^src/', pathNot: '\\.(web|dom)\\.tsx?$' },
      { path: 'node_modules/react-dom/' },
    ),
    rule(
      'test-helpers-only-in-tests',
      { path: '^src/', pathNot: '(\\.test\\.tsx?|(^|[/.])testing[^/]*\\.tsx?|/platform/contract/.*)$' },
      { path: '(^|[/.])testing\\.tsx?$' },
    ),
    rule('no-cycles', {}, { circular: true }),
    rule('resolves', {}, { couldNotResolve: true }),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true, // sees "import type"
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
      extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json'],
    },
  },
};
