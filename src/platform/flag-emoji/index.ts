export const hasFlagEmoji = (): boolean => true;
