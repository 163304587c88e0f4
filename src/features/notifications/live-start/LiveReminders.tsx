/*
 * Brings live starts to a user who is in the app, as a banner or by opening a tapped push. Notices
 * from the presence polling and from IM push share one state, so a later one replaces the one on
 * the screen. Kept taps are replayed by an opener that exists only once navigation is ready.
 * Beside this, a dialog offers the system's notification settings when `keepBound` calls back.
 */
import type { LiveStartNotice } from '@orlavo/shared-types/live-streaming';
import { useEffect, useRef, useState } from 'react';
import { whileAppActive } from '@/core/foreground';
import { keepBound } from '@/features/push/public/keep-bound';
import { openAndroidNotificationSettings } from '@/features/push/public/permission';
import { useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { listenToImPush } from '../im-push/listen';
import { claimPushNotificationOpen } from '../opens/open-claims';
import { useIsNavigationReady } from '../opens/use-is-navigation-ready';
import { keepPresent } from './keep-present';
import { LiveStartBanner } from './LiveStartBanner';
import { createKeptTapOpener, openLiveStartNotice } from './open-live-start';

const BANNER_MS = 10_000;

/** Mounted anew for each user. */
export function LiveReminders({ userId }: { userId: string }) {
  const { t } = useTranslation('profile');
  const accessToken = useAuthStore((state) => state.authSession?.accessToken);
  const locale = useLocaleStore((state) => state.locale);
  const isNavigationReady = useIsNavigationReady();
  const [notice, setNotice] = useState<LiveStartNotice | null>(null);
  const [isPrompting, setPrompting] = useState(false);
  const opener = useRef<ReturnType<typeof createKeptTapOpener>>(null);

  useEffect(() => {
    if (!accessToken) return;
    // Once a week at most.
    return keepBound(
      locale,
      () => claimPushNotificationOpen('notifications-off', userId) && setPrompting(true),
    );
  }, [accessToken, locale, userId]);

  // A new token ends the polling under the old one and starts it again.
  useEffect(() => (accessToken ? keepPresent(accessToken, setNotice) : undefined), [accessToken]);

  // Subscribes once, and reads the ref only when a tap comes. Before navigation is ready the ref
  // is empty and nothing is replayed here; the opener made later looks for kept taps itself.
  useEffect(() => listenToImPush({ onNotice: setNotice, onTap: () => void opener.current?.replay() }), []);

  useEffect(() => {
    if (!isNavigationReady) return;
    const started = createKeptTapOpener(userId);
    opener.current = started;
    const unsubscribe = whileAppActive(() => {
      void started.replay();
      return () => {};
    });
    return () => {
      unsubscribe();
      // An opening may still be under way. Once stopped, it no longer passes its check after the
      // lookup, so it can't navigate for a user who has gone. The ref may keep the stopped opener,
      // whose `replay` returns at once.
      started.stop();
    };
  }, [isNavigationReady, userId]);

  // The timer hangs on the session, not on the notice: the same session handed over again doesn't
  // start the ten seconds anew, while another session does.
  const sessionId = notice?.sessionId;
  useEffect(() => {
    if (!sessionId) return;
    const timer = setTimeout(() => setNotice(null), BANNER_MS);
    return () => clearTimeout(timer);
  }, [sessionId]);

  return (
    <>
      {notice && (
        <LiveStartBanner
          notice={notice}
          onDismiss={() => setNotice(null)}
          onOpen={() => {
            setNotice(null);
            // Carries the user for whom the banner was shown, so that nothing opens if somebody
            // else has signed in by the end of the lookup.
            void openLiveStartNotice({ ...notice, ownerUserId: userId });
          }}
        />
      )}
      <ConfirmationModal
        visible={isPrompting}
        title={t('pushNotifications.systemDisabled.title')}
        body={t('pushNotifications.systemDisabled.body')}
        cancelLabel={t('pushNotifications.systemDisabled.cancel')}
        confirmLabel={t('pushNotifications.systemDisabled.confirm')}
        onCancel={() => setPrompting(false)}
        onConfirm={() => {
          setPrompting(false);
          openAndroidNotificationSettings().catch(() => {});
        }}
      />
    </>
  );
}
