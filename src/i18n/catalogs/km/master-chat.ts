/**
 * Empty Khmer group; remaining.ts still lists it under masterChat.
 */
export const masterChat = {};
