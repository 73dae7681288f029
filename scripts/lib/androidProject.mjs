import { cpSync, existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join, relative } from 'node:path';
import { root } from './install.mjs';
import { bin, run } from './run.mjs';

/**
 * Generates the native project from the configuration in a folder aside and looks whether it is this app.
 * Compiling it needs an Android SDK and is left to a machine that has one.
 */
export async function checkAndroidProject() {
  mkdirSync(join(root, 'dist'), { recursive: true });
  const work = mkdtempSync(join(root, 'dist', 'android-project-'));
  try {
    for (const name of ['package.json', 'app.config.ts', 'index.ts', 'tsconfig.json']) {
      cpSync(join(root, name), join(work, name));
    }
    symlinkSync(join(root, 'node_modules'), join(work, 'node_modules'), 'dir');
    const packed = await run('npm', ['pack', './node_modules/expo-template-bare-minimum', '--pack-destination', work]);
    const template = readdirSync(work).find((name) => name.endsWith('.tgz'));
    if (packed.code !== 0 || !template) return { code: 1, output: packed.output };
    const args = [
      'prebuild',
      work,
      '-p',
      'android',
      '--no-install',
      '--template',
      `./${relative(root, join(work, template))}`,
    ];
    const made = await run(bin('expo'), args);
    const gradle = join(work, 'android', 'app', 'build.gradle');
    const isThisApp =
      existsSync(gradle) && readFileSync(gradle, 'utf8').includes("applicationId 'org.example.tidegram'");
    return { code: made.code === 0 && isThisApp ? 0 : 1, output: made.output };
  } finally {
    rmSync(work, { recursive: true, force: true });
  }
}
