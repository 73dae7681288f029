import type { GridCellConfig } from '@/config/formats/cells/cell';
import { firstScreenStands } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { nextTurn } from '@/foundation/nextTurn';

const log = applog.extend('grid');
const checked = new WeakSet<GridCellConfig>();
let turn = Promise.resolve();

/**
 * Warns the publisher of keys that a cell gets wrong once its templates are merged in. Each cell of a document has its
 * check once, and one at a time, so that a long page scrolls meanwhile.
 */
export function checkCell(cell: GridCellConfig, config: GridCellConfig, label: string): void {
  if (checked.has(cell)) return;
  checked.add(cell);
  turn = turn.then(async () => {
    await firstScreenStands();
    await nextTurn();
    const { validateCell } = await import('@/config/formats/cells/cell');
    validateCell(config, label);
  });
  turn = turn.catch((error) => log.warn(`${label} could not be checked: `, error));
}
