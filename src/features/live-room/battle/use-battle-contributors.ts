/*
 * Lists the contributors to the running battle by polling the server, with an extra fetch when a
 * gift arrives. The SDK supplies the battle's number, which goes into the query key and is checked
 * again on the answer. Polling and the gift listener stop together when the app leaves the
 * foreground.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { useAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import type { BattleContributor } from '@/features/live-kit/battle/battle';
import { useBattleState } from '@/features/live-kit/battle/battle-state';
import { useGiftState } from '@/features/live-kit/gifts/gift-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { getLivePkContributions } from '../server/live-pk.service';
import { createGiftRefresh } from './create-gift-refresh';

const REFRESH_MS = 2000;
const NOBODY: BattleContributor[] = [];

interface Feed {
  roomId: string;
  sessionId: string;
}

/** Who has given most to either side of the battle that runs in this room, as the server counts it. */
export function useBattleContributors(liveID: string, feed: Feed | undefined, enabled: boolean) {
  const { roomId = '', sessionId = '' } = feed ?? {};
  const battleId = useBattleState(liveID).currentBattleInfo?.battleID ?? '';
  const isWanted = enabled && Boolean(roomId && sessionId && battleId);
  // Kept apart from isWanted: in the background the fetching stops, but the last list is still
  // returned.
  const isActive = useAppActive() && isWanted;
  const { data, refetch } = useQuery({
    queryKey: [
      'live-streaming',
      'pk-contributors',
      useLoginState().loginUserInfo?.userID,
      roomId,
      sessionId,
      battleId,
    ],
    queryFn: ({ signal }) => getLivePkContributions(roomId, battleId, signal),
    enabled: isActive,
    staleTime: 0,
    gcTime: 0,
    retry: false,
    refetchInterval: REFRESH_MS,
  });

  const { addGiftListener } = useGiftState(liveID);
  useEffect(() => {
    if (!isActive) return;
    // A gift joins a fetch that is already running instead of cancelling it, so a stream of gifts
    // can't keep an answer from arriving.
    const refresh = createGiftRefresh(systemClock, () => void refetch({ cancelRefetch: false }));
    const handle = addGiftListener('onReceiveGift', refresh.noticeGift);
    return () => {
      handle?.remove();
      // Drops a refresh that is still waiting for its second to pass; otherwise it would fetch
      // after the listener is gone.
      refresh.end();
    };
  }, [isActive, addGiftListener, refetch]);

  return useMemo<BattleContributor[]>(() => {
    // The shared constant keeps the result's identity stable while there is nothing to show.
    if (!isWanted || !data || data.battleId !== battleId) return NOBODY;
    // Flattens both levels into one list in which each contributor carries the host they gave to.
    // A host h1 with two contributors yields two entries with hostUserID h1.
    return data.participants.flatMap(({ providerUserId: hostUserID, contributors }) =>
      contributors.map(({ providerUserId, avatarUrl, nickname, giftCoins }) => ({
        hostUserID,
        userID: providerUserId,
        nickname,
        score: giftCoins,
        ...(avatarUrl && { avatarURL: avatarUrl }),
      })),
    );
  }, [data, isWanted, battleId]);
}
