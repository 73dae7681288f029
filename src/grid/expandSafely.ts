import { expandCellConfig, type GridTemplate } from '@/config/templates';
import type { JsonRecord } from '@/foundation/records/document';

type Expanded<Config> = { config: Config; problem?: undefined } | { config?: undefined; problem: string };

/** A part of a document with its templates merged in, or what is wrong with them. */
export function expandSafely<Config extends JsonRecord>(
  config: Config,
  templates: GridTemplate[] | undefined,
  aspects?: string[],
): Expanded<Config> {
  try {
    return { config: expandCellConfig(config, templates, aspects) };
  } catch (error) {
    return { problem: error instanceof Error ? error.message : String(error) };
  }
}
