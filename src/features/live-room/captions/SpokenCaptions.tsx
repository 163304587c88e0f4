import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { useEffect } from 'react';
import { showToast } from '@/features/live-kit/toasts';
import { type LiveTextKey, useTranslation } from '@/i18n';
import { CaptionCard } from './CaptionCard';
import type { CaptionState } from './create-caption-feed';
import { isSameSpeech, selectTranslation } from './protocol/languages';

const SHOWN_SENTENCES = 2;

interface SpokenCaptionsProps extends CaptionState {
  mediaMode: LiveRoomMediaMode;
  language: LiveCaptionLanguage;
}

/** The latest translated sentence, unless the reader understands who is speaking. */
export function SpokenCaptions({ isOn, segments, mediaMode, language }: SpokenCaptionsProps) {
  const newest = segments.at(-1);
  if (!isOn || !newest || isSameSpeech(newest.sourceLanguage, language)) return null;
  const shown = segments.slice(-SHOWN_SENTENCES).findLast((segment) => selectTranslation(segment, language));
  const text = shown && selectTranslation(shown, language);
  return text ? <CaptionCard mediaMode={mediaMode} speaker={shown.speakerName} text={text} /> : null;
}

/** Says what to expect as soon as the user has switched captions on: there may be nothing to read yet. */
export function useCaptionNotice(enabled: boolean, text: LiveTextKey) {
  const { t } = useTranslation('liveKit');
  useEffect(() => {
    if (enabled) showToast(t(text));
  }, [enabled, t, text]);
}
