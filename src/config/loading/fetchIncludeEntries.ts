import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { IncludeEntry } from '@/foundation/records/document';
import type { RootState } from '@/store/types';
import { fetchConfigDocument, type Online } from './fetchConfigDocument';

const log = applog.extend('configInclude');

const isEntry = (value: unknown): value is IncludeEntry => isObject(value) && typeof value.name === 'string';

type Options = {
  online: Online;
  /** Which of several include files of one name counts. */
  takes: 'first' | 'last';
  /** The configuration has no file of that name. */
  onMissing: (name: string) => void;
  /** A file can't be had. */
  onFailure?: () => void;
  signal?: AbortSignal;
};

/** The entries of the include files that a document names, in its order. Files that can't be had add none. */
export async function fetchIncludeEntries(
  state: RootState,
  names: unknown[],
  { online, takes, onMissing, onFailure, signal }: Options,
): Promise<IncludeEntry[]> {
  const configured = selectConfig(state, 'includeFiles');
  const files = Array.isArray(configured) ? configured.filter((file) => isObject(file)) : [];
  const entries: IncludeEntry[] = [];
  for (const name of names) {
    if (signal?.aborted) break;
    const isNamed = (file: { name?: string }) => file.name === name;
    const file = takes === 'first' ? files.find(isNamed) : files.findLast(isNamed);
    const url = selectGlobalUrl(state, file?.url);
    if (!url) {
      onMissing(String(name));
      continue;
    }
    log.info(`doFetch configInclude ${name}: ${JSON.stringify(file)}`);
    const { content } = await fetchConfigDocument(state, url, online);
    if (!content) onFailure?.();
    if (Array.isArray(content?.includes)) entries.push(...content.includes.filter(isEntry));
  }
  return entries;
}
