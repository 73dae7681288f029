import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const root = join(import.meta.dirname, '../../..');

/** What a Gradle build packs as the app's configuration when it is given these build values and no others. */
export async function readManifest(values: Record<string, string>): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'tidegram-manifest-'));
  try {
    const script = join(root, 'node_modules/expo-constants/scripts/getAppConfig.js');
    const env = { PATH: process.env.PATH, NODE_ENV: 'production' as const, EXPO_NO_DOTENV: '1', ...values };
    await promisify(execFile)(process.execPath, [script, root, folder], { env });
    return await readFile(join(folder, 'app.config'), 'utf8');
  } finally {
    await rm(folder, { recursive: true });
  }
}
