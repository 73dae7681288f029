import type { ReactNode } from 'react';
import { DismissibleModal } from './DismissibleModal';

type Props = { onDismiss: () => void; children: ReactNode };

/** A question or a choice that slides in over the whole screen. It is there as long as it is mounted. */
export const Dialog = ({ onDismiss, children }: Props) => (
  <DismissibleModal
    visible
    transparent
    animationType="slide"
    presentationStyle="overFullScreen"
    supportedOrientations={['portrait', 'landscape']}
    onDismiss={onDismiss}
  >
    {children}
  </DismissibleModal>
);
