import { mkdtempSync, realpathSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

// One folder for each test file. It outlives jest.resetModules(), so a test can play a restart of the app.
const folder = mkdtempSync(join(realpathSync(tmpdir()), 'tidegram-'));
process.env.TESTING_FOLDER = folder;

afterAll(() => rmSync(folder, { recursive: true, force: true }));
