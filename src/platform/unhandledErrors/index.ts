import { createListeners } from '../listeners';
import type { UnhandledError, UnhandledErrors } from './types';

const errors = createListeners<UnhandledError>();
let isInstalled = false;

function install(): void {
  isInstalled = true;
  const before = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    errors.tell({ error, isRejection: false });
    if (__DEV__) before(error, isFatal);
  });
}

export const unhandledErrors: UnhandledErrors = {
  onError(listener) {
    if (!isInstalled) install();
    return errors.add(listener);
  },
};
