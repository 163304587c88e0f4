/*
 * Connects the backpack's hook and the billing store to `BackpackView`, which does the drawing,
 * and also provides the icon for the backpack's tab.
 */
import { useBillingStore } from '@/store/billing.store';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { bagHandle } from '@/ui/pictures/glyphs/bag-handle';
import { BackpackView } from './BackpackView';
import { useGameBackpack } from './use-game-backpack';

interface GameBackpackContentProps {
  roomId: string;
  sessionId: string;
  onShowGifts: () => void;
  onRecharge: () => void;
}

/** The user's backpack within a live room's gift picker. */
export function GameBackpackContent({ roomId, sessionId, ...presses }: GameBackpackContentProps) {
  const { inventory, busy, pending, error, send, retry } = useGameBackpack(roomId, sessionId);
  // An unknown balance becomes null, so that it can be told from a balance of 0.
  const balance = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins ?? null);
  // A failed reload doesn't count as a failed load while earlier data is there: the old items stay
  // in view. Reloading fetches the items and calls `retry` for the send, as both share one button.
  return (
    <BackpackView
      {...presses}
      items={inventory.data?.items ?? []}
      loading={inventory.isPending}
      loadFailed={inventory.isError && !inventory.data}
      busy={busy}
      pending={pending}
      error={error}
      balance={balance}
      onReload={() => {
        void inventory.refetch();
        retry();
      }}
      onSend={send}
    />
  );
}

export const BackpackTabIcon = () => <Glyph of={bagHandle} size={20} color={PALETTE.white} />;
