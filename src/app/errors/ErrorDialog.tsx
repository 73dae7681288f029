import { Modal } from '@/ui/kit/Modal';
import { ErrorNotice } from './ErrorNotice';

/** Says over everything else that something has failed. */
export const ErrorDialog = ({ onClose }: { onClose: () => void }) => (
  <Modal visible animationType="fade" onRequestClose={onClose}>
    <ErrorNotice onContinue={onClose} />
  </Modal>
);
