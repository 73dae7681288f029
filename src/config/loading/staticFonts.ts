import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import { loadFonts } from '@/platform/fonts';
import type { AppThunk } from '@/store/types';

const log = applog.extend('staticFiles');

/** Registers fonts of the static folder by name. Texts in a font that fails take the device's own. */
export async function doLoadFonts(fonts: Record<string, string>): Promise<void> {
  try {
    await loadFonts(fonts);
    log.info(`installed ${Object.keys(fonts).length} custom fonts.`);
  } catch (error) {
    log.error('failed to load fonts: ', error);
  }
}

/** Registers the fonts that an earlier run has stored: a start shows them from the first moment on. */
export const configureFontsForNative = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const fontFiles = selectConfig(getState(), 'fontFiles');
  if (!Array.isArray(fontFiles)) return;
  log.info('Start loading stored font files ...');
  const fonts: Record<string, string> = {};
  for (const { name, url } of fontFiles) {
    const file = buildLocalStaticFileUri(selectGlobalUrl(getState(), url));
    if (name && file) fonts[name] = file;
  }
  await doLoadFonts(fonts);
};
