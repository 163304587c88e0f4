import type { ReactNode } from 'react';

export interface ModalLayerProps {
  visible: boolean;
  // The back key asks for this.
  onRequestClose: () => void;
  // How the layer comes and goes; "none" leaves the motion to its content.
  animation?: 'fade' | 'none';
  children: ReactNode;
}
