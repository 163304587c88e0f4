import { BottomSheet, type BottomSheetProps } from '@/ui/BottomSheet';
import { ToastsOverModal } from '../toasts/CustomToastContainer';

/** The sheet of every panel in a live room: its toasts stand over it. */
export const LiveSheet = (props: Omit<BottomSheetProps, 'overlay'>) => (
  <BottomSheet {...props} overlay={<ToastsOverModal active={props.visible} />} />
);
