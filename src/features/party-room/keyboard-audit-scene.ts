// The keyboard audit opens this scene; it draws nothing.
export const PartyKeyboardAuditScene = (_props: {
  variant: 'voice' | 'video' | 'create';
  onClose: () => void;
}): null => null;
