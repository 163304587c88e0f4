import { createContext, useContext, useMemo, useState } from 'react';

/** Whether the user wants captions in the room they are in. */
interface CaptionSettings {
  enabled: boolean;
  onEnabledChange: (enabled: boolean) => void;
  /** Where a voice room's seats end: its captions stay below them. */
  seatsEnd: number;
  noticeSeatsEnd: (seatsEnd: number) => void;
}

export const CaptionSettingsContext = createContext<CaptionSettings | null>(null);

/** Null where a room has no captions to switch. */
export const useCaptionSettings = () => useContext(CaptionSettingsContext);

/** Off again in every other session, and never stored. */
export function useLiveCaptionPreference(accountId: string, sessionKey: string): CaptionSettings {
  const scope = JSON.stringify([accountId, sessionKey]);
  const [held, setHeld] = useState({ scope, enabled: false });
  if (held.scope !== scope) setHeld({ scope, enabled: false });
  const enabled = held.scope === scope && held.enabled;
  const [seatsEnd, noticeSeatsEnd] = useState(0);
  return useMemo(
    () => ({
      enabled,
      onEnabledChange: (next) =>
        setHeld((current) => (current.scope === scope ? { scope, enabled: next } : current)),
      seatsEnd,
      noticeSeatsEnd,
    }),
    [scope, enabled, seatsEnd],
  );
}
