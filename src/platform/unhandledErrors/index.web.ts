import type { UnhandledErrors } from './types';

export const unhandledErrors: UnhandledErrors = {
  onError(listener) {
    // Pictures and scripts that can't be loaded send events without an error.
    const onError = ({ error }: ErrorEvent) => error && listener({ error, isRejection: false });
    const onRejection = ({ reason }: PromiseRejectionEvent) => listener({ error: reason, isRejection: true });
    window.addEventListener('error', onError);
    window.addEventListener('unhandledrejection', onRejection);
    return () => {
      window.removeEventListener('error', onError);
      window.removeEventListener('unhandledrejection', onRejection);
    };
  },
};
