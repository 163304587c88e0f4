/*
 * Connects requests for a room password with the sheet that asks for it. While mounted, the
 * component listens on the current route, a request fills the prompt's store, and the store drives
 * the sheet, whose input goes back to the prompt. The prompt lives outside the component, so its
 * state doesn't depend on a render.
 */
import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useStore } from 'zustand';
import { RoomPasswordSheet } from '@/features/rooms/public/password';
import { appI18n } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { resolveVoiceRoomEntryRestrictionToastKey } from '../entry-restriction';
import { isOnRoomScreen } from '../leave-room-screen';
import { setVoiceRoomAccessContextPathname } from './access-context';
import { createPasswordPrompt } from './create-password-prompt';
import { subscribeRoomPasswordRequests } from './room-password';
import { verifyVoiceRoomAccess } from './verify-access';

const prompt = createPasswordPrompt({
  isInRoom: isOnRoomScreen,
  verify: verifyVoiceRoomAccess,
  showFailure(error) {
    const t = appI18n.getFixedT(null, 'party');
    showErrorToast(t(resolveVoiceRoomEntryRestrictionToastKey(error) ?? 'roomAccessPassword.unavailable'));
  },
});

/** Whoever joins a room on this route can be asked for its password. */
function listenOn(pathname: string) {
  // The listener comes before the pathname and goes after it, so no route is published without
  // somebody to answer.
  const unsubscribe = subscribeRoomPasswordRequests(prompt.ask);
  setVoiceRoomAccessContextPathname(pathname);
  return () => {
    setVoiceRoomAccessContextPathname(null);
    unsubscribe();
    // A request still open when the route changes is rejected here, otherwise the entry behind it
    // would wait for ever.
    prompt.cancel();
  };
}

export function RoomPasswordPrompt() {
  const pathname = usePathname();
  useEffect(() => listenOn(pathname), [pathname]);
  const { request, value, status, isOverRoom } = useStore(prompt.store);
  return (
    <RoomPasswordSheet
      onDark={isOverRoom}
      visible={request !== null}
      value={value}
      status={status}
      onChange={prompt.type}
      onSubmit={() => void prompt.submit()}
      onCancel={prompt.cancel}
    />
  );
}
