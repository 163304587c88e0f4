// The keyboard audit has nothing to show of the sign-in pages.
export const AuthKeyboardAuditScene = (_props: { onClose: () => void }): null => null;
