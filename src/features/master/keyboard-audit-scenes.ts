// The keyboard audit has a scene for every feature with text inputs; these two show nothing.
export const MasterKeyboardAuditScene = (_props: {
  onClose: () => void;
  variant: 'report' | 'review';
}): null => null;
export const IdentityKeyboardAuditScene = (_props: { onClose: () => void }): null => null;
