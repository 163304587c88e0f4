import type { ReactNode } from 'react';

export interface ModalLayerProps {
  visible: boolean;
  // The back key asks for this.
  onRequestClose: () => void;
  // How the layer comes and goes; "none" leaves the motion to its content.
  animation?: 'fade' | 'none';
  children: ReactNode;
}

export interface ModalStageProps {
  // Stands over the pages and over every modal layer, as toasts must. It may be mounted anew when a layer
  // comes or goes.
  overlay: ReactNode;
  // The pages, and all else that opens modal layers.
  children: ReactNode;
}
