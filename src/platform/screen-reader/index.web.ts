// Browsers announce by themselves what has the role of an alert or a status.
export function announce(_words: string): void {}

export function useAnnouncement(_words: string | null | false): void {}

// They tell no page of it.
export const useIsReadOut = () => false;
