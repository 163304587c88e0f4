/*
 * Runs the permission, token, tray and channel code on the real modules, with the platform
 * settings and the messaging service replaced by mocks. The modules keep their state from one test
 * to the next, so the order of the tests counts. The permission test needs areEnabled to have no
 * answer yet, which reads as not enabled. The messaging test then makes it true for good.
 */
import { expect, it, vi } from 'vitest';
import { appI18n, loadCatalogs } from '@/i18n';
import { hasPromptedForPushPermission } from '@/store/push-preferences';
import { initializeNotificationChannelLocalization } from './channels';
import {
  configureLocalPushNotifications,
  loadTray,
  presentDomesticAndroidBusinessNotification as present,
  reconcilePresentedVoiceConsultationNotifications,
} from './local-notifications';
import { ensurePushNotificationToken, subscribeToForegroundPushMessages } from './messaging';
import { ensurePushNotificationPermission } from './permission';

/**
 * Vitest lifts vi.mock above the imports, so the objects that its factories use must be hoisted
 * too.
 */
const { settings, getMessaging } = vi.hoisted(() => ({
  settings: {
    hasRuntimePermission: true,
    areEnabled: vi.fn(),
    requestPermission: vi.fn(),
    setChannelNames: vi.fn(),
  },
  getMessaging: vi.fn(),
}));
vi.mock('@/platform/push/settings', () => ({ notificationSettings: settings }));
vi.mock('@/platform/push/delivery', () => ({ getMessaging }));
vi.mock('@/platform/app-state', () => ({}));
vi.mock('@/platform/relay/environment', () => ({}));
vi.mock('@/store/personal-information-consent', () => ({
  hasPersonalInformationCollectionConsent: () => true,
}));

const push = (data: Record<string, string>) => ({
  id: 'm',
  title: data.notificationId ?? '',
  body: '',
  data,
  receivedAt: 0,
});

it('notes the prompt before it appears, and never shows it again', async () => {
  // The mock answers with the stored mark, so the first true proves that the mark was written
  // before the system was asked. The second call finds the mark and no open prompt, and gets
  // false.
  settings.requestPermission.mockImplementation(async () => hasPromptedForPushPermission());
  expect([await ensurePushNotificationPermission(), await ensurePushNotificationPermission()]).toEqual([
    true,
    false,
  ]);
  expect(settings.requestPermission).toHaveBeenCalledTimes(1);
});

it('goes on without the messaging service, and asks for it only once', async () => {
  settings.areEnabled.mockResolvedValue(true);
  getMessaging.mockImplementation(() => {
    throw new Error('IOException: MISSING_INSTANCEID_SERVICE');
  });
  expect(await ensurePushNotificationToken()).toBeNull();
  subscribeToForegroundPushMessages(() => {})();
  expect(getMessaging).toHaveBeenCalledTimes(1);
});

it('presents a notification once, and keeps only the call that rings', async () => {
  await configureLocalPushNotifications();
  const call = (id: string) =>
    push({ notificationId: id, type: 'realtime_call_invitation', invitationId: id });
  // The caller is willing at the first two checks and, once the mock runs out of answers, no
  // longer at the third, after the tray was read. The claimed key must be released then, or the
  // next line could not present 'a'.
  const leavesWhileTrayIsRead = vi.fn().mockReturnValueOnce(true).mockReturnValueOnce(true);
  expect(await present(call('a'), leavesWhileTrayIsRead)).toBe(false);
  expect(await Promise.all([present(call('a')), present(call('a'))])).toEqual([true, false]);
  await present(call('b'));
  await present(push({ notificationId: 'news' }));
  await present(push({ notificationId: 'live', type: 'live_started' }));
  await reconcilePresentedVoiceConsultationNotifications('b');
  // The notification of 'a' has been dismissed, but its key is still remembered, so a late copy
  // stays away.
  expect(await present(call('a'))).toBe(false);
  expect((await (await loadTray())?.listPresented())?.map(({ title }) => title)).toEqual(['news', 'b']);
});

it('ends a renaming of the channels in the language chosen meanwhile', async () => {
  // The language changes while the first renaming is still running, so a second one has to follow
  // with the Chinese names.
  settings.setChannelNames.mockImplementationOnce(async () => {
    await loadCatalogs('zh-CN');
    await appI18n.changeLanguage('zh-CN');
  });
  await initializeNotificationChannelLocalization();
  expect(settings.setChannelNames.mock.calls.map(([names]) => names.business_default)).toEqual([
    'General',
    '常规通知',
  ]);
});
