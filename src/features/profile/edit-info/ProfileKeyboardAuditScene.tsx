// The keyboard audit has nothing to show of the expertise line.
export const ProfileKeyboardAuditScene = (_props: { onClose: () => void }): null => null;
