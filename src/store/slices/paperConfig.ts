/*
 * Turns the configured papers into the lists the rest of the program reads. `editions` and
 * `freeeditions` are both worked out from `papers` in one step, and no other action writes them,
 * so the three stay in agreement. Supplements, prospects and the error text are stored as they
 * come and outlive a new paper configuration.
 */
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition, PaperConfig } from '@/foundation/records/edition';
import { type FieldAction, reduceField } from '../fieldActions';

const log = applog.extend('paperConfig');

export type PaperConfigState = {
  papers: PaperConfig[];
  /** The editions of all papers, each with its paper's `name` and `tenant`. */
  editions: EditionDefinition[];
  /** The editions that need no grant. */
  freeeditions: { edition: string }[];
  supplements?: unknown[];
  prospects?: unknown[];
  loadingError?: string;
};

const defaults: PaperConfigState = { papers: [], editions: [], freeeditions: [] };

/** A list replaces all papers, a single one the first. */
export const setPaperConfig = (value: PaperConfig[] | PaperConfig) => ({ type: 'SET_PAPER_CONFIG', value }) as const;
export const setSupplementList = (supplements: unknown[]) => ({ type: 'SET_SUPPLEMENT_LIST', supplements }) as const;
export const setProspectList = (prospects: unknown[]) => ({ type: 'SET_PROSPECT_LIST', prospects }) as const;
export const setPaperConfigError = (value?: string) => ({ type: 'SET_PAPER_CONFIG_LOADING_ERROR', value }) as const;

const fields = { SET_PAPER_CONFIG_LOADING_ERROR: 'loadingError' } as const;

export type PaperConfigAction =
  | FieldAction<PaperConfigState, typeof fields>
  | ReturnType<typeof setPaperConfig | typeof setSupplementList | typeof setProspectList>;

export function paperConfig(state = defaults, action: PaperConfigAction): PaperConfigState {
  switch (action.type) {
    case 'SET_PAPER_CONFIG': {
      // With papers P1 and P2 stored, a single Q gives Q, P2; with none stored it gives just Q. An
      // empty list removes all papers. The list is copied, the papers in it are not.
      const papers = Array.isArray(action.value) ? [...action.value] : [action.value, ...state.papers.slice(1)];
      // A paper without `Editions` adds nothing. `paper` and `tenant` come after the spread, so
      // they win over fields of the same name in the edition.
      const editions = papers.flatMap(({ name, tenant, Editions }) =>
        (Editions ?? []).map((edition) => ({ ...edition, paper: name, tenant })),
      );
      log.info(`SET_PAPER_CONFIG: ${JSON.stringify(editions)}`);
      // Only a real `true` counts; an edition without `free` needs a grant.
      const freeeditions = editions.filter(({ free }) => free === true).map(({ name }) => ({ edition: name }));
      return { ...state, papers, editions, freeeditions };
    }
    case 'SET_SUPPLEMENT_LIST':
      return { ...state, supplements: action.supplements };
    case 'SET_PROSPECT_LIST':
      return { ...state, prospects: action.prospects };
    default:
      return reduceField(state, fields, action);
  }
}
