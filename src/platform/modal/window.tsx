import { Modal } from 'react-native';
import type { ModalLayerProps } from './types';

/** Android's side: a window of its own over the whole app, the system's bars included. */
export const LayerWindow = ({ animation, ...props }: ModalLayerProps) => (
  <Modal {...props} transparent statusBarTranslucent navigationBarTranslucent animationType={animation} />
);
