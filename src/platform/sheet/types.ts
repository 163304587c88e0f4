import type { ReactNode, RefCallback } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

export interface SheetProps {
  visible: boolean;
  // The user closed the sheet: by dragging it down, the backdrop or the back key.
  onClose: () => void;
  // The sheet has sunk, whoever closed it.
  onDismiss?: () => void;
  // The user can't close it meanwhile.
  isLocked?: boolean;
  // The backdrop and a drag leave it open, so that nothing half typed is lost by a slip. The back key closes it.
  staysOpen?: boolean;
  // A drag goes to the content, such as a list that is pulled down to be refreshed.
  leavesDrags?: boolean;
  // Fills the window behind the sheet, and fades with it.
  renderBackdrop: (close: () => void) => ReactNode;
  // Fills the window before the sheet. It takes no touches.
  overlay?: ReactNode;
  // As high as its content. What scrolls in it is a `SheetScrollView`.
  children: ReactNode;
  testID?: string;
}

export type SheetScrollViewProps = Omit<ScrollViewProps, 'decelerationRate' | 'scrollEventThrottle'> & {
  // To scroll it.
  ref?: RefCallback<Pick<ScrollViewInstance, 'scrollTo'>>;
  children: ReactNode;
};
