export const MasterChatKeyboardAuditScene = (_props: { onClose: () => void }): null => null;
