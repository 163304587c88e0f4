/*
 * Takes a scanned text and opens either the confirmation of a web login or the in-app browser, or
 * shows an error. A lock lets one text through at a time. After a page was opened it is lifted
 * when this screen regains focus, and after an error by a timer.
 */
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { sendBehaviorEvent } from '@/core/analytics';
import { prepareAuthenticatedWebsite } from '@/features/web-browser/public/embedded-website';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { parseWebLoginQrPayload } from '../web-login/qr-payload';

export const SCAN_RETRY_DELAY_MS = 1200;

/** Opens what a code stands for. Gives nothing while one is being dealt with: until the page is in front again. */
export function useScannedCode(): ((text: string) => void) | undefined {
  const { t } = useTranslation('profile');
  const userId = useUserId();
  const [isHandling, setHandling] = useState(false);
  // The camera may see the same code again before the page has rendered.
  const isLocked = useRef(false);
  const rearming = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The ref takes effect at once, for calls that come before the next render; the state makes the
  // hook render again and withhold or return the handler. They must change together.
  const lock = useCallback((isHeld: boolean) => {
    isLocked.current = isHeld;
    setHandling(isHeld);
  }, []);

  useFocusEffect(
    useCallback(() => {
      // Coming into focus lifts the lock that a push has left behind. Losing focus cancels a
      // pending timer, and the next focus then does its work.
      lock(false);
      return () => clearTimeout(rearming.current);
    }, [lock]),
  );

  function handle(text: string) {
    if (isLocked.current) return;
    lock(true);
    // Without a user id the text isn't tried as a login but goes on to the website check, whose
    // 'missing-user-id' leads to the session message.
    const login = userId && parseWebLoginQrPayload(text);
    if (login) return router.push({ pathname: '/web-login-confirm', params: login });

    const result = prepareAuthenticatedWebsite(text, userId);
    if (result.ok) {
      void sendBehaviorEvent({ pointId: 'sheet1.p20' });
      return router.push({ pathname: '/web-browser', params: { url: result.website.url } });
    }
    showErrorToast(t(`scanner.errors.${result.reason === 'missing-user-id' ? 'session' : 'invalidQr'}`));
    clearTimeout(rearming.current);
    rearming.current = setTimeout(() => lock(false), SCAN_RETRY_DELAY_MS);
  }

  return isHandling ? undefined : handle;
}
