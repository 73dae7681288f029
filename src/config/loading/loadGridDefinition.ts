import type { GridDefinition } from '@/config/formats/grid';
import { replaceIncludes } from '@/config/includes';
import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';
import { checkFormat } from './checkFormat';
import { fetchConfigDocument, type Online } from './fetchConfigDocument';
import { fetchIncludeEntries } from './fetchIncludeEntries';
import { withRealCells } from './withRealCells';

const log = applog.extend('useGridConfig');

/** Definition and error may both be there: one that lacks some values still serves. */
export type GridLoad = {
  definition?: GridDefinition;
  error?: string;
  /** The document or one of its include files can't be had. */
  hasFailed?: boolean;
};

/** Loads a grid screen's document with its include files. */
export const loadGridDefinition =
  (address: string, online: Online): AppThunk<Promise<GridLoad>> =>
  async (_dispatch, getState) => {
    const state = getState();
    let error: string | undefined;
    let hasFailed: boolean | undefined;
    try {
      log.info(`doFetch LayoutConfig: ${address}`);
      const { content, message, status } = await fetchConfigDocument(state, address, online);
      if (message) {
        error = `layoutConfig error: ${address}`;
        // Whoever has no network, or looks first for what is stored, may find nothing.
        log[online === true ? 'error' : 'info'](`layoutConfig ${address}: ${message}`);
      }
      if (!content) return { error, hasFailed: true };
      const names = Array.isArray(content.includes) ? content.includes : [];
      const report = (problem: string) => {
        error = problem;
      };
      const entries = await fetchIncludeEntries(state, names, {
        online,
        takes: 'first',
        onMissing: (name) => {
          report(`include file ${name} not found!`);
          log.error(error);
        },
        onFailure: () => {
          hasFailed = true;
        },
      });
      const complete = replaceIncludes(content, entries, report);
      if (status === 'loaded') {
        const check = () => import('@/config/formats/grid').then(({ validateGrid }) => validateGrid);
        checkFormat(check, complete, 'grid configuration');
      }
      const definition: GridDefinition = withRealCells(complete);
      return { definition, error, hasFailed };
    } catch (problem) {
      log.error(`layoutConfig ${address}: `, problem);
      return { error: `layoutConfig error: ${address}`, hasFailed: true };
    }
  };
