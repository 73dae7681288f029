import { firstScreenStands } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';

type Check = (document: unknown, label: string) => void;

/**
 * Warns in the log where a document leaves its format. The descriptions of the formats are big and load only now;
 * nobody waits for the check.
 */
export function checkFormat(load: () => Promise<Check>, document: unknown, label: string): void {
  firstScreenStands()
    .then(load)
    .then((run) => run(document, label))
    .catch((error) => applog.extend('schema').warn(`${label} could not be checked: `, error));
}
