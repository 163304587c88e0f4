import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import { subscribeLiveMediaObservation } from '@/features/live-kit/media-observation/media-observation';
import { useLiveSeatState } from '@/features/live-kit/seats/seat-state';
import { LiveCoreView } from '@/platform/live-core-view';

function useKit(liveID: string) {
  return {
    ...useLiveListState(),
    ...useDeviceState(),
    ...useLiveSeatState(liveID),
    ...useCoGuestState(liveID),
    ...useBarrageState(liveID),
  };
}

type Kit = ReturnType<typeof useKit>;

let showKit: (kit: Kit) => void;
const shown = new Promise<Kit>((resolve) => {
  showKit = resolve;
});

/** An operation of the kit, as a screen would call it. Gives the error's text, or nothing. */
export async function operate(name: keyof Kit, params: object = {}): Promise<string | undefined> {
  const operation = (await shown)[name] as (request: object) => Promise<void>;
  let failure: string | undefined;
  const onError = ({ message }: Error) => {
    failure = message;
  };
  await operation({ ...params, onError });
  return failure;
}

/** Whether the host's picture plays here, by the evidence that the pages believe. */
export function observe(liveID: string, userId: string, hostId: string) {
  const observation = subscribeLiveMediaObservation(
    {
      observationKey: liveID,
      accountId: userId,
      providerUserId: userId,
      providerRoomId: liveID,
      sessionId: liveID,
      mediaMode: 'video',
      hostProviderUserId: hostId,
    },
    () => {},
  );
  return async () => (await observation.readSnapshot()).video;
}

/** A live room in the kit's own terms, until there are pages that show one. */
export function LiveRoom({ liveID, isHost }: { liveID: string; isHost: boolean }) {
  const kit = useKit(liveID);
  useEffect(() => showKit(kit));
  return (
    <View>
      <LiveCoreView
        liveId={liveID}
        coreViewType={isHost ? 'pushView' : 'playView'}
        style={{ width: 360, height: 640, backgroundColor: 'black' }}
      />
      <Text>{kit.currentLive ? `In ${kit.currentLive.liveName}` : 'In no room'}</Text>
      {kit.messageList.map(({ messageID, sender, textContent }) => (
        <Text key={messageID}>{`${sender?.userName}: ${textContent}`}</Text>
      ))}
    </View>
  );
}
