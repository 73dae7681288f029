import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { unhandledErrors } from '@/platform/unhandledErrors';
import { useAppDispatch } from '@/store/hooks';
import { ErrorNotice } from './ErrorNotice';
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

  return (
    <Modal visible={isShown} animationType="fade" onRequestClose={() => setIsShown(false)}>
      <ErrorNotice onContinue={() => setIsShown(false)} />
    </Modal>
  );
}
