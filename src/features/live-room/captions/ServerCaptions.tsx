/*
 * Polls the server each second for a room's current caption, translates it into the reader's
 * language and shows it until it expires. The cue from useCurrentCue drives the translation query,
 * so a new cue or locale asks for a new translation. Nothing is drawn while the translation is
 * pending, when it is blank, or when the speech is already in the reader's language.
 */
import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { toDeviceClock } from '@/core/time/server-time';
import { useTranslation } from '@/i18n';
import { translateText } from '@/services/translation';
import { useLocaleStore } from '@/store/locale.store';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import { getLiveRoomCaptions } from '../server/live-room.service';
import { CaptionCard } from './CaptionCard';
import { isSameSpeech } from './protocol/languages';
import { useCaptionNotice } from './SpokenCaptions';

const ASK_EVERY_MS = 1000;

interface ServerCaptionsProps {
  feed: LiveAudienceFeed;
  /** The room is in view. */
  active: boolean;
}

/** Some hosts are played by the server, which then writes the captions too. */
export function ServerCaptions({ feed, active }: ServerCaptionsProps) {
  const { t } = useTranslation('party');
  const locale = useLocaleStore((state) => state.locale);
  // Leaving the foreground or the view stops the polling and also removes the current cue at once.
  const cue = useCurrentCue(feed, useAppActive() && active);
  useCaptionNotice(true, 'captions.on');

  const { accountId, roomId, sessionId } = feed;
  // Keyed by the cue's ID, so polls that repeat the same cue reuse its translation: a cue shown
  // over four polls is translated once, unless a failure is retried.
  const { data: translation } = useQuery({
    queryKey: ['live-streaming', 'caption-translation', accountId, roomId, sessionId, cue?.id, locale],
    queryFn: () =>
      translateText(
        { text: cue?.text ?? '', sourceLanguage: 'auto', targetLanguage: locale },
        { skipGlobalErrorToast: true },
      ),
    enabled: cue !== null,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: 1,
  });
  const { detectedLanguage, translatedText = '' } = translation ?? {};
  // Both sides are mapped to caption languages before they are compared. Until a translation
  // arrives no language is detected, and the blank text hides the card instead.
  const isUnderstood =
    detectedLanguage !== undefined &&
    isSameSpeech(mapLocaleToLiveCaptionLanguage(detectedLanguage), mapLocaleToLiveCaptionLanguage(locale));
  if (!cue || isUnderstood || !translatedText.trim()) return null;
  return <CaptionCard mediaMode="video" speaker={t('captions.unknownSpeaker')} text={translatedText} />;
}

/** Null once it has run out, whatever the server still says. */
function useCurrentCue({ accountId, roomId, sessionId, password }: LiveAudienceFeed, enabled: boolean) {
  const { data, isError } = useQuery({
    queryKey: ['live-streaming', 'captions', accountId, roomId, sessionId],
    queryFn: () => getLiveRoomCaptions(roomId, sessionId, password),
    enabled,
    staleTime: 0,
    gcTime: 0,
    retry: false,
    refetchInterval: ASK_EVERY_MS,
  });
  // An answer counts if it names this room and session and has captions enabled.
  const isOfRoom = data?.roomId === roomId && data.sessionId === sessionId && data.enabled;
  // After a failed poll the query may still hold its earlier data, so isError has to hide the cue
  // explicitly.
  const cue = enabled && !isError && isOfRoom ? data.caption : null;
  // The server's expiry is converted to this device's clock before it is compared with it; 0 means
  // that there is no cue and sets no timer.
  const expiresAt = cue ? toDeviceClock(cue.expiresAt) : 0;
  // Remembers which expiry has passed, not just that one has, so a cue with another expiry shows
  // without a reset.
  const [expiredAt, setExpiredAt] = useState(0);
  useEffect(
    () => (expiresAt > 0 ? systemClock.at(expiresAt + 1, () => setExpiredAt(expiresAt)) : undefined),
    [expiresAt],
  );
  // The clock check hides a cue that arrives too late; the state supplies the render when time
  // runs out between polls. With an expiry of 10,000 the cue is valid at 9,999 and not at 10,000,
  // and the timer fires at 10,001.
  return expiresAt > systemClock.now() && expiredAt !== expiresAt ? cue : null;
}
