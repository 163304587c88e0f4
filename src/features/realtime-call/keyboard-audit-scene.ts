export const RealtimeCallKeyboardAuditScene = (_props: {
  variant: 'composer' | 'review';
  onClose: () => void;
}): null => null;
