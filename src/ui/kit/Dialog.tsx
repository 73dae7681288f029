import type { ReactNode } from 'react';
import { DismissibleModal } from './DismissibleModal';

type Props = {
  /** For screen readers. */
  name: string;
  onDismiss: () => void;
  children: ReactNode;
};

/** A question or a choice that slides in over the whole screen. It is there as long as it is mounted. */
export const Dialog = ({ name, onDismiss, children }: Props) => (
  <DismissibleModal
    visible
    accessibilityLabel={name}
    transparent
    animationType="slide"
    presentationStyle="overFullScreen"
    supportedOrientations={['portrait', 'landscape']}
    onDismiss={onDismiss}
  >
    {children}
  </DismissibleModal>
);
