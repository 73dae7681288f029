/*
 * Plants a leftover in the partial folder, then checks that the first writes clear it without
 * harming one another.
 */
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { documents } from '@/platform/documents';

it('removes what the app was downloading when it was closed, and nothing that is on its way now', async () => {
  const partial = `${process.env.TESTING_FOLDER}/cache/partial`;
  mkdirSync(partial, { recursive: true });
  writeFileSync(`${partial}/half a page`, 'x');
  const files = ['a', 'b', 'c'].map((name) => `${documents.root}${name}`);
  // Started together on purpose: if each write cleared the folder for itself, it could delete
  // another's temporary file.
  await Promise.all(files.map((file) => documents.write(file, 'whole')));
  expect(await Promise.all(files.map((file) => documents.readText(file)))).toEqual(['whole', 'whole', 'whole']);
  expect(existsSync(partial) && readdirSync(partial)).toEqual([]);
});
