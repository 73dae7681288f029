import { useEffect, useState } from 'react';
import { unhandledErrors } from '@/platform/unhandledErrors';
import { useAppDispatch } from '@/store/hooks';
import { ErrorDialog } from './ErrorDialog';
import { reportError } from './reportError';

/** Reports errors that nobody has caught, and tells the reader when a press or a swipe has failed. */
export function UnhandledErrors() {
  const dispatch = useAppDispatch();
  const [isShown, setIsShown] = useState(false);

  useEffect(
    () =>
      unhandledErrors.onError(({ error, isRejection }) => {
        if (!isRejection) setIsShown(true);
        void dispatch(reportError(error));
      }),
    [dispatch],
  );

  return isShown ? <ErrorDialog onClose={() => setIsShown(false)} /> : null;
}
