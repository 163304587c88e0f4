import { useEffect } from 'react';

const TYPING_PAUSE_MS = 350;

/** Searches for what has been typed as soon as the user pauses. */
export function useAfterTyping(typed: string, search: (text: string) => void): void {
  useEffect(() => {
    const pause = setTimeout(() => search(typed.trim()), TYPING_PAUSE_MS);
    return () => clearTimeout(pause);
  }, [typed, search]);
}
