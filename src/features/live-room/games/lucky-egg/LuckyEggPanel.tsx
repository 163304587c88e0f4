/*
 * Joins the parts of the egg game into one modal layer and decides which of them shows. A press on
 * the sheet becomes a question with a fixed price, and only its confirmation starts the purchase.
 * A result comes back as the game's reveal, which takes the place of the sheet and its pages until
 * it ends. The panel's data is looked after from here too, so that a game switched off can be told
 * and closed.
 */
import type { LuckyEggDrawCount } from '@orlavo/shared-types/lucky-egg';
import { useRef } from 'react';
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { showToast } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { ModalLayer } from '@/ui/overlays/Portal';
import { useGamePanel } from '../pages/use-game-panel';
import { GameRewardContent } from '../reward/GameRewardContent';
import { EggIntroduction } from './EggIntroduction';
import { EggRecords } from './EggRecords';
import { EggSheet } from './EggSheet';
import { useEggGame } from './use-egg-game';
import { useEggPanel } from './use-egg-panel';
import { wonGifts } from './won-gifts';

interface LuckyEggPanelProps {
  roomId: string;
  sessionId: string;
  /** The room is, and isn't being left. */
  isInView: boolean;
  /**
   * Governs the sheet and its pages only. A reveal needs no more than isInView.
   */
  isOpen: boolean;
  onClose: () => void;
  /** The note says so. */
  onInsufficientBalance: (priceCoins: number, note: string) => void;
}

/**
 * What the viewer was asked to confirm, fixed at the press. If the panel is fetched anew while the
 * dialog is open, the sum shown and the version sent still belong together.
 */
interface Asked {
  count: LuckyEggDrawCount;
  configVersion: number;
  coins: number;
}

/** The lucky egg of a live room. What was won shows also while the game is closed. */
export function LuckyEggPanel(props: LuckyEggPanelProps) {
  const { roomId, sessionId, isInView, isOpen, onClose, onInsufficientBalance } = props;
  const { t } = useTranslation('liveKit');
  const { data, isFetching, refetch } = useEggPanel(roomId, isInView);
  // Null both before the first answer and when the game is off, which is why isOff below also
  // waits until nothing is being fetched.
  const panel = data?.enabled ? data : null;
  // A ref, since nothing on the screen depends on it. It outlives the question, which is gone by
  // the time the server answers.
  const confirmedCoins = useRef(0);
  const game = useEggGame(
    { roomId, sessionId },
    {
      isInView,
      isOpen,
      // Reports the sum that was confirmed, and not one worked out from a panel that may have
      // changed since.
      onInsufficientBalance() {
        onInsufficientBalance(confirmedCoins.current, t('gift.insufficientBalance'));
      },
    },
  );
  // While there is one, the sheet isn't rendered and the system's back gesture ends the reveal
  // instead of closing the game.
  const { reveal } = game;
  const { isShown, page, setPage, asked, setAsked } = useGamePanel<Asked>({
    isInView,
    isOpen,
    isOff: !panel && !isFetching && !reveal,
    // After the reveal, the viewer sees what their gifts do in the room.
    isRevealing: reveal !== null && reveal.deadline !== null,
    refetch,
    tellOff: () => showToast(t('luckyEgg.off')),
    onClose,
  });

  return (
    <ModalLayer
      visible={isInView && (reveal !== null || (isOpen && panel !== null))}
      onRequestClose={reveal ? game.endReveal : onClose}
    >
      {reveal && (
        <GameRewardContent
          key={reveal.order.orderId}
          gifts={wonGifts(reveal.order)}
          deadline={reveal.deadline}
          rewardDestination={reveal.order.rewardDestination}
          onClose={game.endReveal}
        />
      )}
      {panel && !reveal && (
        <>
          <EggSheet
            panel={panel}
            isSmashing={game.isSmashing}
            notice={game.notice}
            lockedTo={game.lockedTo}
            onSmash={(count) =>
              setAsked({
                count,
                configVersion: panel.configVersion,
                coins: panel.singlePriceCoins * count,
              })
            }
            onOpen={setPage}
            onClose={onClose}
          />
          <EggRecords visible={isShown && page === 'records'} roomId={roomId} onClose={() => setPage(null)} />
          <EggIntroduction
            visible={isShown && page === 'introduction'}
            panel={panel}
            onClose={() => setPage(null)}
          />
          <ConfirmDialog
            visible={isShown && asked !== null}
            message={t('luckyEgg.confirmation', { coins: asked?.coins ?? 0 })}
            confirmText={t('luckyEgg.confirm')}
            analytics={{ confirm: 'lucky-egg.confirm.submit', cancel: 'lucky-egg.confirm.cancel' }}
            onCancel={() => setAsked(null)}
            onConfirm={() => {
              // Closes the dialog. The asked of this render keeps its value, so the lines below
              // can still read it.
              setAsked(null);
              if (!asked) return;
              // Has to be set before the purchase starts, as a refusal for lack of coins reads it.
              confirmedCoins.current = asked.coins;
              void game.smash(asked.count, asked.configVersion);
            }}
          />
        </>
      )}
    </ModalLayer>
  );
}
