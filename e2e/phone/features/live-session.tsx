/*
 * Checks that the chat and the live screens use one login, from the first connection to the
 * sign-out. Events from the bridge are gathered in a list, while a small view prints the login and
 * live state that the hooks hold. The sandbox plays the far side: it expires the signature, writes
 * messages and pushes store changes. Each step relies on the login left by the one before.
 */
import { CHEN, expect, LIN, onPhone } from '@orlavo/phone';
import type { CommunicationEvent } from '@orlavo/shared-types/im';
import { act, waitFor } from '@testing-library/react-native';
import { clearAuthenticatedAppState } from '@/features/auth/public/sign-out';
import { liveStreamingSession } from '@/features/communication/public/live-login';
import { callCommunicationAPI, subscribeCommunication } from '@/features/live-kit/bridge/communication';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { Text } from '@/ui/text/Text';

/**
 * Before a profile or a room is known it reads, for example, "LOGINED as nobody in no room".
 */
function KitState() {
  const { loginStatus, loginUserInfo } = useLoginState();
  const { currentLive } = useLiveListState();
  return (
    <Text>{`${loginStatus} as ${loginUserInfo?.nickname ?? 'nobody'} in ${currentLive?.liveID ?? 'no room'}`}</Text>
  );
}

onPhone(
  'the chat and a live screen share one login, until the sign-out',
  {},
  async ({ show, see, sandbox }) => {
    const events: CommunicationEvent[] = [];
    // Listening starts before anything is shown, so that early events are kept too.
    const listening = subscribeCommunication((event) => events.push(event));
    // Looks through all events since the start, so one that came before the wait also counts.
    const hear = (event: Record<string, unknown>) =>
      waitFor(() => expect(events).toContainEqual(expect.objectContaining(event)), { timeout: 20_000 });
    const hearText = (text: string) => hear({ message: expect.objectContaining({ text }) });
    // The app's chat logs in by itself, and again when its signature has expired.
    await show(<KitState />);
    await see('LOGINED as nobody');

    sandbox.admitPair(LIN.phoneNumber, CHEN.phoneNumber);
    await callCommunicationAPI('sendText', {
      conversationId: CHEN.id,
      conversationType: 'chat',
      text: 'Hello',
    });
    await hearText('Hello');

    // The message is written after the expiry, so it arrives only if the chat logs in again.
    sandbox.expireSig(LIN.phoneNumber);
    sandbox.writeMessage(CHEN.phoneNumber, LIN.phoneNumber, 'Meanwhile');
    await hear({ state: 'tokenDidExpire' });
    await hearText('Meanwhile');

    await act(() => liveStreamingSession.connect(LIN.id));
    // The state goes out once as JSON text and below as an object; both have to reach the store.
    sandbox.push(
      LIN.phoneNumber,
      { store: 'LiveListStore', name: 'currentLive' },
      '{"currentLive":{"liveID":"tea"}}',
    );
    await see('LOGINED as Lin Yue in tea');
    sandbox.push(LIN.phoneNumber, { store: 'LiveListStore', name: 'currentLive' }, { currentLive: null });
    await see('in no room');
    await act(() => liveStreamingSession.disconnect());
    // Leaving the live session must not end the login, because the chat still uses it.
    expect(sandbox.isOnRelay(LIN.phoneNumber)).toBe(true);

    await act(async () => clearAuthenticatedAppState());
    await waitFor(() => expect(sandbox.isOnRelay(LIN.phoneNumber)).toBe(false), { timeout: 20_000 });
    listening.remove();
  },
);
