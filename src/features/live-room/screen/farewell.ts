import { systemClock } from '@/core/time/clock';
import { formatLongDuration } from '@/core/time/duration';
import { showToast } from '@/features/live-kit/toasts';
import { appI18n } from '@/i18n';
import { useBusinessLivePresentation } from '../presentation/business-live.store';

const FAREWELL_MS = 5000;

/** Outlives the room. */
export const sayFarewell = (text: string) => showToast(text, FAREWELL_MS, { priority: 100 });

/** That a live is over, with what is known of it: how long it was, and how many watched. */
export function sayLiveEnded(text = appI18n.t('liveKit:audience.liveEnded')) {
  const { startedAt, viewers } = useBusinessLivePresentation.getState().figures;
  const facts = [
    startedAt && formatLongDuration(systemClock.now() - startedAt),
    viewers > 1 && appI18n.t('liveKit:liveCard.viewerCount', { count: viewers }),
  ];
  const summary = facts.filter(Boolean).join(' · ');
  sayFarewell([text, summary].filter(Boolean).join('\n'));
}
