// The keyboard audit has nothing to show of the call's room.
export const RealtimeCallKeyboardAuditScene = (_props: {
  variant: 'composer' | 'review';
  onClose: () => void;
}): null => null;
