import { useEffect, useEffectEvent } from 'react';
import { type ModalProps, Modal as ReactNativeModal } from 'react-native';
import { closeWithBack } from '@/platform/closeWithBack.web';

type Props = Omit<ModalProps, 'onRequestClose'> & { onRequestClose?: () => void };

/** A window over the whole app. It hears of the browser's back as it hears of Android's. */
export function Modal(props: Props) {
  const { visible = true, onRequestClose } = props;
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => (visible ? closeWithBack(() => close()) : undefined), [visible]);
  return <ReactNativeModal {...props} />;
}
