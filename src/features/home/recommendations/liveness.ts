import type {
  HomeRecommendationItem,
  HomeRecommendationListResponse,
} from '@orlavo/shared-types/home-recommendation';
import { getErrorCode } from '@/core/failure';
import { resolveLiveRoomRoute } from '@/features/live-room/public/rooms';
import { getVoiceRoomsByIds } from '@/features/party-room/public/rooms';

const isGone = ({ subjectId, sessionId }: { subjectId: string; sessionId?: string }) =>
  resolveLiveRoomRoute(subjectId).then(
    (route) =>
      !route.joinable ||
      route.businessDomain !== 'live_streaming' ||
      route.roomId !== subjectId ||
      route.sessionId !== sessionId,
    (error) => getErrorCode(error) === 'LIVE_ROOM_NOT_FOUND',
  );

/** Drops the rooms that have ended and brings the heat of the others up to date. Without news, it is the same list. */
export async function checkLiveness(
  list: HomeRecommendationListResponse,
): Promise<HomeRecommendationListResponse> {
  const legacyIds = list.items.flatMap((item) =>
    item.type === 'master' || item.businessDomain === 'live_streaming' ? [] : item.subjectId,
  );
  const legacyRooms = getVoiceRoomsByIds(legacyIds).then(
    ({ rooms }) => rooms,
    () => [],
  );

  async function check(item: HomeRecommendationItem): Promise<HomeRecommendationItem | null> {
    if (item.type === 'master') return item;
    if (item.businessDomain === 'live_streaming') return (await isGone(item)) ? null : item;
    const found = (await legacyRooms).find(({ room }) => room.roomId === item.subjectId);
    if (found?.room.status === 'closed') return null;
    return !found || found.hotScore === item.hotScore ? item : { ...item, hotScore: found.hotScore };
  }

  const items = await Promise.all(list.items.map(check));
  return items.every((item, index) => item === list.items[index])
    ? list
    : { ...list, items: items.filter((item) => item !== null) };
}
