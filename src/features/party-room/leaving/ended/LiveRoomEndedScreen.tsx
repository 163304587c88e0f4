/*
 * Puts together the page about a room that has ended, working from the route's parameters and not
 * from the runtime room state. The parsed parameters feed the settlement and the recommendations,
 * and the view below only draws what it is given. Parameters that describe no room lead back to
 * the party tab.
 */
import { Redirect, useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { resolvePictureUrl } from '@/core/addresses/media-url';
import { VoiceRoomBackground } from '@/features/rooms/public/background';
import { showErrorToast } from '@/store/toast.store';
import { goBackOr } from '@/ui/page/go-back';
import { useFailureText } from '@/ui/states/use-failure-text';
import { PARTY_TAB } from '../../entry/leave-room-screen';
import { openLegacyLiveRoom } from '../../entry/open-party-room';
import { LiveRoomShell } from '../../screen/frame/LiveRoomShell';
import { getVoiceRoomBackgroundSource } from '../../screen/frame/room-background';
import { useVoiceRoomRecommendations } from '../../server/lists/use-voice-room-recommendations';
import { parseLiveRoomEndedRouteParams } from './ended-route';
import { LiveRoomEndedView } from './LiveRoomEndedView';
import { useSettlement } from './use-settlement';

const RECOMMENDATIONS = 3;
/** On a lower screen it would push the other rooms out of sight. */
const HARE_FITS_FROM = 800;

export function LiveRoomEndedScreen() {
  const params = useLocalSearchParams();
  const ended = useMemo(() => parseLiveRoomEndedRouteParams(params), [params]);
  const settlement = useSettlement(ended);
  const { height } = useWindowDimensions();
  const describeFailure = useFailureText();
  // Only the audience gets other rooms, so none are asked for when the user was the host or the
  // address is unreadable.
  const others = useVoiceRoomRecommendations({
    currentRoomId: ended?.roomId,
    enabled: ended?.role === 'audience',
    limit: RECOMMENDATIONS,
  });
  // This has to stay below the hooks, which must run in the same order on each render. That is why
  // they accept a null room.
  if (!ended) return <Redirect href={PARTY_TAB} />;

  function open(roomId: string) {
    const room = others.rooms.find((each) => each.room.roomId === roomId)?.room;
    // An id that is no longer in the list does nothing. Only an open room is passed on as
    // joinable.
    if (room) openLegacyLiveRoom({ ...room, joinable: room.status === 'open' }, { replace: true });
  }

  const { mediaMode, hostAvatarUrl, category } = ended;
  // A voice room gets the background of its category even if it has a picture. A cover also rules
  // out the hare.
  const cover = mediaMode === 'video' && hostAvatarUrl;
  return (
    <LiveRoomShell
      stage={
        <VoiceRoomBackground
          source={cover ? { uri: resolvePictureUrl(cover) } : getVoiceRoomBackgroundSource(category)}
        />
      }
      testID="live-room-ended-shell"
    >
      <LiveRoomEndedView
        ended={ended}
        settlement={settlement}
        recommendations={others.rooms}
        onBackToLobby={() => goBackOr(PARTY_TAB)}
        onRecommendationPress={open}
        onRefreshRecommendations={
          others.hasNextBatch
            ? () => others.refreshNextBatch().catch((error) => showErrorToast(describeFailure(error)))
            : undefined
        }
        refreshDisabled={others.isFetchingNextBatch}
        hasHare={!cover && height >= HARE_FITS_FROM}
      />
    </LiveRoomShell>
  );
}
