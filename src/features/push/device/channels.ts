/*
 * Sorts pushes into notification channels, creates those channels, and keeps their names in step
 * with the app's language. Renaming runs once at the start and again on each language change, with
 * calls that overlap sharing one run. It does nothing until the user has consented to the
 * collection of personal information.
 */
import { type AppLocale, appI18n, resolveLocale } from '@/i18n';
import { getNotificationChannelLabels } from '@/i18n/labels/notification-channels';
import { setVoiceRoomNotificationChannelName } from '@/platform/foreground-service/voice-room';
import { notificationSettings } from '@/platform/push/settings';
import type { LocalNotifications } from '@/platform/push/types';
import { hasPersonalInformationCollectionConsent } from '@/store/personal-information-consent';
import { isCallPushData, type PushData } from '../payload/push-data';

const ACCOUNT_TYPES: unknown[] = ['withdrawal_succeeded', 'withdrawal_failed', 'master_review_rejected'];

const currentLocale = () => resolveLocale(appI18n.resolvedLanguage ?? appI18n.language);

/**
 * Calls are tested first, so a push that counts as one never reaches the checks of its type.
 * Unknown types end in the default channel.
 */
export function chooseChannel(data: PushData): string {
  if (isCallPushData(data)) return 'consultation-call';
  if (data.type === 'text_consultation_order') return 'consultation-order';
  return ACCOUNT_TYPES.includes(data.type) ? 'account-events' : 'business_default';
}

export async function createChannels(tray: LocalNotifications): Promise<void> {
  const labels = getNotificationChannelLabels(currentLocale());
  const create = (
    id: keyof typeof labels,
    importance: 'default' | 'high' | 'max',
    vibrationPattern?: number[],
  ) => tray.setChannel({ id, name: labels[id], importance, ...(vibrationPattern && { vibrationPattern }) });
  await Promise.all([
    create('business_default', 'default'),
    create('consultation-call', 'max', [0, 350, 180, 350, 180, 600]),
    create('consultation-order', 'high', [0, 250, 150, 250]),
    create('account-events', 'default'),
  ]);
}

/**
 * The language whose names were last set in full; null until then.
 */
let applied: AppLocale | null = null;
let renaming: Promise<void> | null = null;
let isFollowingLanguage = false;

async function catchUpWithLanguage() {
  // Checked again after each round, because the language can change during the calls. If it goes
  // from English to Thai midway, applied becomes English, no longer matches, and a second round
  // sets the Thai names.
  while (applied !== currentLocale() && hasPersonalInformationCollectionConsent()) {
    const target = currentLocale();
    const labels = getNotificationChannelLabels(target);
    await Promise.all([
      notificationSettings.setChannelNames(labels),
      setVoiceRoomNotificationChannelName(labels['voice-room-foreground-service']),
    ]);
    // Reached only when both calls succeed, so after a failure the next run tries this language
    // again.
    applied = target;
  }
}

function renameChannels() {
  // Cleared on failure as well, or later calls would keep getting the same rejected promise.
  renaming ??= catchUpWithLanguage().finally(() => {
    renaming = null;
  });
  return renaming;
}

/** Keeps the channels' names in the app's language. */
export async function initializeNotificationChannelLocalization(): Promise<void> {
  // Returns before the listener is added, so this has to be called again once consent is given.
  if (!hasPersonalInformationCollectionConsent()) return;
  // The flag keeps repeated calls from adding a second listener. Failures after a language change
  // are dropped here, while those of the direct call below reach the caller.
  if (!isFollowingLanguage) appI18n.on('languageChanged', () => void renameChannels().catch(() => {}));
  isFollowingLanguage = true;
  await renameChannels();
}
