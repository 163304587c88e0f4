/*
 * Copies what the live list reports into the presentation store and records a visit. The first two
 * effects follow the cover and the start time. The third waits until the page is ready, the phase
 * active and the live joined, looks the room up for its category, then writes the history entry
 * and reports the points task.
 */
import { useEffect, useRef } from 'react';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import { usePointsCenterTaskAutoReport } from '@/features/points/public/auto-report';
import { recordLiveRoomHistory } from '@/features/viewing-history/public/rooms';
import { useLocaleStore } from '@/store/locale.store';
import {
  noteLiveFigures,
  updateBusinessLiveCover,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { getLiveRoom } from '../server/live-room.service';
import type { BusinessLiveContext } from './business-live-context';

/** Keeps the small window's picture and the live's beginning current, and notes the visit once for each room. */
export function useRoomRecords({ target, ready, isCurrent }: BusinessLiveContext) {
  const { currentLive } = useLiveListState();
  const coverUrl = currentLive?.coverURL || null;
  const title = currentLive?.liveName ?? '';
  const startedAt = currentLive?.createTime;
  const isInRoom = Boolean(currentLive?.liveID);
  const isActive = useBusinessLivePresentation((state) => state.phase === 'active');
  const boundRoomId = useBusinessLivePresentation((state) => state.roomIdentity?.roomId);
  // A room id bound in the store wins over the one the page was opened with.
  const roomId = boundRoomId ?? target.roomId;
  const { mediaMode = 'video' } = target;

  useEffect(() => {
    if (ready) updateBusinessLiveCover(target.key, coverUrl);
  }, [ready, target.key, coverUrl]);
  useEffect(() => noteLiveFigures({ startedAt }), [startedAt]);

  const { reportTaskOnDetailReady } = usePointsCenterTaskAutoReport(useLocaleStore((state) => state.locale));
  // Set when the entry is written, not when the lookup starts, so a lookup cancelled by a changed
  // title is simply made again.
  const recordedId = useRef<string | null>(null);
  useEffect(() => {
    if (!ready || !isActive || !isInRoom || !roomId || recordedId.current === roomId) return;
    let isWanted = true;
    getLiveRoom(roomId)
      .catch(() => null)
      .then((room) => {
        if (!isWanted || !isCurrent() || recordedId.current === roomId) return;
        recordedId.current = roomId;
        // A failed lookup gives null, so the visit is still recorded, with an empty category.
        recordLiveRoomHistory({ roomId, title, coverUrl, category: room?.category ?? '', mediaMode });
        reportTaskOnDetailReady({ sourceId: roomId, sourceType: 'room', targetDomain: 'party_room' }).catch(
          () => {},
        );
      });
    return () => {
      isWanted = false;
    };
  }, [ready, isActive, isInRoom, roomId, title, coverUrl, mediaMode, isCurrent, reportTaskOnDetailReady]);
}
