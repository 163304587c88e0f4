// The keyboard audit has nothing to show of the consultation's room.
export const MasterChatKeyboardAuditScene = (_props: { onClose: () => void }): null => null;
