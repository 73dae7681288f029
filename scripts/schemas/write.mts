// Writes the JSON schemas of the publisher's documents, for editors and for checks before publishing.
import { mkdir, writeFile } from 'node:fs/promises';
import * as articles from '../../src/config/formats/articleConfig';
import * as cell from '../../src/config/formats/cells/cell';
import * as grid from '../../src/config/formats/grid';
import * as messages from '../../src/config/formats/messages';
import * as config from '../../src/config/formats/remoteConfig';

const folder = new URL('../../dist/schemas/', import.meta.url);
const documents = { config, messages, grid, cell, articles };

// `id` is the older name of `$id`, which strict validators refuse
const withoutOldIds = (key: string, value: unknown) => (key === 'id' && typeof value === 'string' ? undefined : value);

await mkdir(folder, { recursive: true });
for (const [name, { getSchema }] of Object.entries(documents)) {
  const { schema, subschemas } = getSchema();
  const published = {
    $schema: 'https://json-schema.org/draft/2020-12/schema',
    ...schema,
    $defs: Object.fromEntries(subschemas.map((entry) => [entry.name, entry.data])),
  };
  await writeFile(new URL(`${name}.json`, folder), `${JSON.stringify(published, withoutOldIds, 2)}\n`);
  console.log(`dist/schemas/${name}.json`);
}
