import type { ReactNode } from 'react';

export interface BlurSceneProps {
  // Fills the parent, behind the children. It holds no blur itself.
  backdrop: ReactNode;
  children?: ReactNode;
}
