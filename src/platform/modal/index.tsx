import { Modal } from 'react-native';
import type { ModalLayerProps } from './types';

export type { ModalLayerProps } from './types';

// A window of its own over the whole app, the system's bars included.
export const ModalLayer = ({ animation = 'fade', ...props }: ModalLayerProps) => (
  <Modal {...props} transparent statusBarTranslucent navigationBarTranslucent animationType={animation} />
);

// The system keeps its windows itself.
export const ModalLayerHost = (): null => null;
