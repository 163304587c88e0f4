import type { EnabledLiveSummonPanel, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import { useRef } from 'react';
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { showToast } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { ModalLayer } from '@/ui/overlays/Portal';
import { useGamePanel } from '../pages/use-game-panel';
import { GameRewardContent } from '../reward/GameRewardContent';
import { drawnGifts } from './drawn-gifts';
import { type SummonPlayback, summonGiftBroadcast } from './gift-broadcast';
import { SummonIntroduction } from './SummonIntroduction';
import { SummonRecords } from './SummonRecords';
import { SummonSheet } from './SummonSheet';
import { useSummonGame } from './use-summon-game';

const MISSED_TOAST_MS = 4000;

interface LiveSummonPanelProps {
  roomId: string;
  sessionId: string;
  /** The room is, and isn't being left. */
  isInView: boolean;
  isOpen: boolean;
  onClose: () => void;
  /** The note says so. */
  onInsufficientBalance: (priceCoins: number, note: string) => void;
  /** What this device has to show the room. */
  onPlayed: (playback: SummonPlayback) => void;
}

/** The star wish of a live room. A draw goes on, and is taken up again, also while the panel is closed. */
export function LiveSummonPanel(props: LiveSummonPanelProps) {
  const { roomId, sessionId, isInView, isOpen, onClose, onInsufficientBalance, onPlayed } = props;
  const { t } = useTranslation('liveKit');
  const confirmedCoins = useRef(0);
  const game = useSummonGame({ roomId, sessionId }, isInView, {
    onMissed(order: SummonLiveGiftResponse) {
      const gifts = drawnGifts(order).map(({ gift, quantity }) => `${gift.displayName} ×${quantity}`);
      showToast(`${t('summon.announcement')} ${gifts.join(', ')}`, MISSED_TOAST_MS);
      onClose();
    },
    onPlayed(order) {
      const playback = summonGiftBroadcast(order);
      if (playback) onPlayed(playback);
    },
    onInsufficientBalance() {
      onInsufficientBalance(confirmedCoins.current, t('summon.insufficient'));
    },
  });
  const { reveal, panel } = game;
  const isOff = panel.data?.enabled === false;
  const config = panel.data?.enabled ? panel.data : undefined;

  const isRevealing = reveal !== null;
  const { isShown, page, setPage, asked, setAsked } = useGamePanel<EnabledLiveSummonPanel['tiers'][number]>({
    isInView,
    isOpen,
    isOff,
    isRevealing,
    refetch: panel.refetch,
    tellOff: () => showToast(t('summon.disabled')),
    onClose,
  });

  return (
    <>
      <SummonSheet
        visible={isShown && !isOff && !isRevealing}
        roomId={roomId}
        panel={config}
        isLoading={panel.isFetching}
        error={panel.error}
        latest={game.latest}
        notice={game.notice}
        drawing={game.drawing}
        lockedTo={game.lockedTo}
        onRetry={() => void panel.refetch()}
        onDraw={setAsked}
        onOpen={setPage}
        onClose={onClose}
      />
      <SummonRecords visible={isShown && page === 'records'} roomId={roomId} onClose={() => setPage(null)} />
      <SummonIntroduction
        visible={isShown && page === 'introduction'}
        roomId={roomId}
        prizes={config?.prizes ?? []}
        onClose={() => setPage(null)}
      />
      <ConfirmDialog
        visible={isShown && asked !== null}
        message={t('summon.confirm', { price: asked?.priceCoins ?? 0 })}
        confirmText={t('summon.open')}
        analytics={{ confirm: 'live-summon.confirm.submit', cancel: 'live-summon.confirm.cancel' }}
        onCancel={() => setAsked(null)}
        onConfirm={() => {
          setAsked(null);
          if (!asked) return;
          confirmedCoins.current = asked.priceCoins;
          void game.draw(asked, config?.resultPresentation);
        }}
      />
      <ModalLayer visible={isInView && isRevealing} onRequestClose={() => {}}>
        {reveal && (
          <GameRewardContent
            key={reveal.order.orderId}
            gifts={drawnGifts(reveal.order)}
            deadline={reveal.deadline}
            onClose={game.endReveal}
          />
        )}
      </ModalLayer>
    </>
  );
}
