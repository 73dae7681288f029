import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import type { RootState } from '@/store/types';

export type NamedFile = {
  url: string;
  /** Of a font, under which texts ask for it. */
  name?: string;
};

export type FileBlock = {
  name: 'static' | 'icon' | 'font' | 'overlay' | 'gridScreen' | 'include' | 'tab';
  /** Documents go into the download database, the others into the static folder. */
  kind: 'file' | 'font' | 'document';
  files: NamedFile[];
};

type Entry = string | { url?: string; filename?: string; name?: string } | undefined;

/** The files and documents that the configuration names, in the blocks in which they are loaded. */
export function selectNamedFiles(state: RootState): FileBlock[] {
  const filesOf = (entries: readonly Entry[] | undefined): NamedFile[] =>
    (Array.isArray(entries) ? entries : []).flatMap((entry: Entry) => {
      const { url: reference, name } = typeof entry === 'string' ? { url: entry } : { ...entry };
      const url = typeof reference === 'string' ? selectGlobalUrl(state, reference) : undefined;
      return url ? [{ url, name }] : [];
    });
  const once = (files: NamedFile[]) => [...new Map(files.map((file) => [file.url, file])).values()];

  const icons = selectConfig(state, 'icons')?.map(({ filename }) => filename);
  const tabs = selectConfig(state, 'tabbar.tabs')?.filter(
    ({ url }) => typeof url === 'string' && url.indexOf('.json') > 0,
  );
  return [
    { name: 'static', kind: 'file', files: filesOf(selectConfig(state, 'staticFiles')) },
    { name: 'icon', kind: 'file', files: once(filesOf(icons)) },
    { name: 'font', kind: 'font', files: filesOf(selectConfig(state, 'fontFiles')) },
    { name: 'overlay', kind: 'document', files: once(filesOf(selectConfig(state, 'overlays'))) },
    { name: 'gridScreen', kind: 'document', files: once(filesOf(selectConfig(state, 'gridscreens'))) },
    { name: 'include', kind: 'document', files: once(filesOf(selectConfig(state, 'includeFiles'))) },
    { name: 'tab', kind: 'document', files: filesOf(tabs) },
  ];
}

const ownFiles = new WeakMap<RootState['config'], Map<string | undefined, string>>();

/** The addresses of the publisher's files by their places in the static folder. Views ask for them while they render. */
function selectOwnFiles(state: RootState): Map<string | undefined, string> {
  const known = ownFiles.get(state.config);
  if (known) return known;
  const files = selectNamedFiles(state).flatMap((block) => (block.kind === 'document' ? [] : block.files));
  const places = new Map(files.map(({ url }) => [buildLocalStaticFileUri(url), url]));
  ownFiles.set(state.config, places);
  return places;
}

/**
 * The publisher's own file that has the place of a stranger's in the static folder: files lie there under the ends of
 * their addresses.
 */
export function selectOwnFileInPlace(state: RootState, url: string | undefined): string | undefined {
  const place = buildLocalStaticFileUri(url);
  const own = place && selectOwnFiles(state).get(place);
  return own === url ? undefined : own;
}
