/*
 * Connects the password requests that arise on entering a room with the sheet that asks the user.
 * A single prompt outside the component holds the request, the typed value and the status in a
 * store. The component draws the sheet from that store and hands typing, submitting and cancelling
 * back to the prompt. While it is mounted, an effect listens for requests and tells the access
 * context which route is open.
 */
import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useStore } from 'zustand';
import { appI18n, useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { resolveVoiceRoomEntryRestrictionToastKey } from '../entry/entry-restriction';
import { subscribeRoomPasswordRequests } from '../entry/room-password';
import { setVoiceRoomAccessContextPathname } from './access-context';
import { createPasswordPrompt } from './create-password-prompt';
import { RoomPasswordSheet } from './RoomPasswordSheet';
import { verifyVoiceRoomAccess } from './verify-access';

/**
 * Made once for the module, so the store and the functions given to the sheet stay the same from
 * render to render.
 */
const prompt = createPasswordPrompt({
  verify: verifyVoiceRoomAccess,
  // Hooks don't work out here, so the translation is looked up when the failure happens, in the
  // language of that moment. An error without a restriction text of its own is shown as
  // 'unavailable'.
  showFailure(error) {
    const t = appI18n.getFixedT(null, 'party');
    showErrorToast(t(resolveVoiceRoomEntryRestrictionToastKey(error) ?? 'roomAccessPassword.unavailable'));
  },
});

/** Whoever joins a room on this route can be asked for its password. */
function listenOn(pathname: string) {
  const unsubscribe = subscribeRoomPasswordRequests(prompt.ask);
  setVoiceRoomAccessContextPathname(pathname);
  // Runs on unmounting and also before the effect starts again for another route, so an open
  // request ends with the route on which it was made.
  return () => {
    setVoiceRoomAccessContextPathname(null);
    unsubscribe();
    prompt.cancel();
  };
}

export default function RoomPasswordPrompt() {
  const { t } = useTranslation('party');
  const pathname = usePathname();
  useEffect(() => listenOn(pathname), [pathname]);
  // A request of null hides the sheet.
  const { request, value, status } = useStore(prompt.store);
  return (
    <RoomPasswordSheet
      visible={request !== null}
      value={value}
      status={status}
      labels={{
        title: t('roomAccessPassword.title'),
        subtitle: t('roomAccessPassword.subtitle'),
        help: t('roomAccessPassword.help'),
        incorrect: t('roomAccessPassword.incorrect'),
        join: t('roomAccessPassword.join'),
        joining: t('roomAccessPassword.joining'),
        cancel: t('roomAccessPassword.cancel'),
        close: t('roomAccessPassword.close'),
        passwordAccessibilityLabel: t('roomAccessPassword.passwordAccessibilityLabel'),
      }}
      onChange={prompt.type}
      onSubmit={() => void prompt.submit()}
      onCancel={prompt.cancel}
    />
  );
}
