/*
 * Ties the gift panel and the recharge sheet to the panel store, the gift catalogue and the wallet
 * balance. A press on Send runs through send() to sendSelectedLiveGift, whose failure code may
 * open the recharge sheet or reload the catalogue. Beside that, effects recover a pending gift,
 * poll while one is being confirmed, keep an offered gift selected and close the panel on unmount.
 */
import { useEffect } from 'react';
import { whileAppActive } from '@/core/foreground';
import { startPolling } from '@/core/time/polling';
import { useLiveGiftCatalog } from '@/features/rooms/public/gift-catalog';
import { refreshWallet } from '@/features/rooms/public/wallet';
import { useBillingStore } from '@/store/billing.store';
import { closeLiveGiftPanel, useLiveGiftPanelStore } from '../sending/panel-store';
import { recoverPendingLiveGift, sendSelectedLiveGift } from '../sending/send-controller';
import { GiftPanel } from './GiftPanel';
import { GiftRechargeBridge } from './GiftRechargeBridge';

const CONFIRM_EVERY_MS = 3000;

/** The gift sheet of a party room's guest. While it is mounted, it also sees to gifts whose outcome is open. */
export function GiftSheetHost({ roomId }: { roomId: string }) {
  const panel = useLiveGiftPanelStore();
  // Data wins over a failed refetch below: the panel shows the gifts it has even while isError is
  // true.
  const { data, isError, gifts, refetch } = useLiveGiftCatalog();
  const balance = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins ?? null);
  const hasNoWallet = useBillingStore((state) => !state.bootstrapData && state.bootstrapStatus === 'error');
  const { sendStatus, activeIdempotencyKey, selectedGiftId, selectGift, isVisible } = panel;
  const isConfirming = sendStatus === 'confirming' && activeIdempotencyKey !== null;

  useEffect(
    () =>
      whileAppActive(() => {
        void recoverPendingLiveGift(roomId);
        return () => {};
      }),
    [roomId],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another gift is a new wait
  useEffect(() => {
    // What startPolling returns serves as the effect's cleanup, so a settled gift or another key
    // ends the old polling.
    if (!isConfirming) return;
    return startPolling({ intervalMs: CONFIRM_EVERY_MS, run: () => recoverPendingLiveGift(roomId) });
  }, [isConfirming, activeIdempotencyKey, roomId]);

  const selected = gifts.find(({ giftId }) => giftId === selectedGiftId);
  const isOffered = selected !== undefined;
  const firstGiftId = gifts[0]?.giftId;
  // If the selected gift has left the catalogue, the first one takes its place. An empty catalogue
  // leaves the selection as it was.
  useEffect(() => {
    if (!isOffered && firstGiftId) selectGift(firstGiftId);
  }, [isOffered, firstGiftId, selectGift]);

  // Without a balance nothing can be sent.
  useEffect(() => {
    if (isVisible && hasNoWallet) refreshWallet();
  }, [isVisible, hasNoWallet]);

  // The function is the cleanup and not the effect, so unmounting closes the panel and mounting
  // doesn't.
  useEffect(() => closeLiveGiftPanel, []);

  // The quantity goes back to 1 first, because the balance is checked against the price of one
  // gift. With 3 left in the store, 60 coins would pass for a gift of 50 while three were ordered.
  async function send() {
    panel.setQuantity(1);
    if (balance === null || !selected || balance < selected.priceCoins) return panel.openRecharge();
    const result = await sendSelectedLiveGift(selected.priceCoins);
    if (result.status !== 'failed') return;
    if (result.code === 'INSUFFICIENT_BALANCE') panel.openRecharge();
    if (result.code === 'GIFT_INACTIVE' || result.code === 'GIFT_NOT_FOUND') void refetch();
  }

  return (
    <>
      <GiftPanel
        visible={isVisible && !panel.isRechargeVisible}
        gifts={gifts}
        catalogStatus={data ? (gifts.length > 0 ? 'ready' : 'empty') : isError ? 'error' : 'loading'}
        balance={balance}
        balanceStatus={balance !== null ? 'ready' : hasNoWallet ? 'error' : 'loading'}
        selectedGiftId={selectedGiftId}
        sendStatus={sendStatus}
        failureCode={panel.failureCode}
        onSelectGift={selectGift}
        onClose={panel.closePanel}
        onRechargePress={panel.openRecharge}
        onRetryCatalog={refetch}
        onSend={() => void send()}
      />
      <GiftRechargeBridge priceCoins={selected?.priceCoins} />
    </>
  );
}
