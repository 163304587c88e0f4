/*
 * Brings the lucky egg and the summon game into a room: it returns their tiles for the tools sheet
 * and a layer with the panels, the gift effects and the recharge sheet. A tile only sets `open`,
 * and the layer shows the panel of that name. A panel that finds too few coins calls `recharge`,
 * which puts the recharge sheet in its place, and each finished summon is added to `playbacks` for
 * the effects to show.
 */
import { lazy, type ReactNode, Suspense, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { Boundary } from '@/ui/states/Boundary';
import { useEggOffer } from '../games/lucky-egg/use-egg-offer';
import type { SummonPlayback } from '../games/summon/gift-broadcast';
import { LiveSummonGiftEffects } from '../games/summon/LiveSummonGiftEffects';
import { RoomRecharge } from '../gifts/RoomRecharge';
import type { RoomTool } from './RoomTools';

/**
 * `lazy` wants a module with a default export, so the named one is passed on under that name. The
 * panel's code is loaded when the layer is first drawn, not with the page.
 */
const LiveSummonPanel = lazy(() =>
  keepLoading(() => import('../games/summon/LiveSummonPanel')).then((part) => ({
    default: part.LiveSummonPanel,
  })),
);

const LuckyEggPanel = lazy(() =>
  keepLoading(() => import('../games/lucky-egg/LuckyEggPanel')).then((part) => ({
    default: part.LuckyEggPanel,
  })),
);

/** By which the tiles are counted. */
const TILE_KEYS = { video: { egg: 'lucky-egg', summon: 'starwish' }, voice: { egg: 'egg', summon: 'game' } };

interface RoomOfGames {
  kind: keyof typeof TILE_KEYS;
  liveID: string;
  /** The room on the server. Without it, nothing can be played. */
  feed: { roomId: string; sessionId: string } | undefined;
  /**
   * The recharge sheet is hidden while this is false, but `open` keeps its value, so the sheet is
   * there again when the room comes back into view.
   */
  isInView: boolean;
}

/** What viewers can play in a room: its tiles for `RoomTools`, and what the page draws over everything else. */
export function useRoomGames(room: RoomOfGames): { tiles: RoomTool[]; layer: ReactNode } {
  const { kind, liveID, feed, isInView } = room;
  const { t } = useTranslation('liveKit');
  const userId = useUserId();
  // One value for all three, so no two are open together. Each game panel clears it only while its
  // own name stands there: if the summon panel asks for a recharge and then closes, 'recharge'
  // stays.
  const [open, setOpen] = useState<'egg' | 'summon' | 'recharge' | null>(null);
  const egg = useEggOffer(feed?.roomId, isInView);
  // Each play makes a new, longer array, never a changed one, so that the effects are drawn again
  // with it.
  const [playbacks, setPlaybacks] = useState<readonly SummonPlayback[]>([]);
  // Undefined until the first recharge. Spreading it then simply adds no props.
  const [purchase, setPurchase] = useState<{ priceCoins: number; note: string }>();
  const close = () => setOpen(null);
  function recharge(priceCoins: number, note: string) {
    setPurchase({ priceCoins, note });
    setOpen('recharge');
  }

  const eggTile: RoomTool = {
    key: TILE_KEYS[kind].egg,
    label: t('luckyEgg.name'),
    icon: 'lucky-egg',
    onPress: () => setOpen('egg'),
  };
  // The egg is there only while it is offered. The summon tile always stands, but is disabled
  // without a `feed`, as there is no panel to open then.
  const tiles: RoomTool[] = [
    ...(egg.isOffered ? [eggTile] : []),
    {
      key: TILE_KEYS[kind].summon,
      label: t('summon.tile'),
      accessibilityLabel: t('summon.tile').replace('\n', ' '),
      icon: 'star-wish',
      disabled: !feed,
      onPress: () => setOpen('summon'),
    },
  ];
  // Nothing is drawn without a `feed`. The panels' keys join user, room and session, so a new
  // session, say 'u1:r1:s2' after 'u1:r1:s1', mounts them afresh with none of their earlier state.
  const layer = feed && (
    <>
      <LiveSummonGiftEffects liveID={liveID} active={isInView} playbacks={playbacks} />
      <Boundary>
        <Suspense>
          <LiveSummonPanel
            key={[userId, feed.roomId, feed.sessionId].join(':')}
            roomId={feed.roomId}
            sessionId={feed.sessionId}
            isInView={isInView}
            isOpen={open === 'summon'}
            onClose={() => setOpen((current) => (current === 'summon' ? null : current))}
            onInsufficientBalance={recharge}
            onPlayed={(playback) => setPlaybacks((earlier) => [...earlier, playback])}
          />
        </Suspense>
      </Boundary>
      <Boundary>
        <Suspense>
          <LuckyEggPanel
            key={[userId, feed.roomId, feed.sessionId].join(':')}
            roomId={feed.roomId}
            sessionId={feed.sessionId}
            isInView={isInView}
            isOpen={open === 'egg'}
            onClose={() => setOpen((current) => (current === 'egg' ? null : current))}
            onInsufficientBalance={recharge}
          />
        </Suspense>
      </Boundary>
      <RoomRecharge visible={isInView && open === 'recharge'} {...purchase} onClose={close} />
    </>
  );
  return { tiles, layer };
}
