/*
 * Offers the room's gifts in a picker and sends the one that is tapped, with a recharge sheet over
 * it when coins are wanted. A tap goes through `find`, which pairs the SDK's gift with the
 * server's, and then through `send`, whose outcome decides between the recharge sheet, a toast and
 * closing the shop. The recharge sheet can show only while the shop itself is visible.
 */
import { useEffect, useRef, useState } from 'react';
import { GiftPicker } from '@/features/live-kit/gifts/GiftPicker';
import { type LiveGift, useGiftState } from '@/features/live-kit/gifts/gift-state';
import { offeredGifts } from '@/features/live-kit/gifts/offered-gifts';
import { showToast } from '@/features/live-kit/toasts';
import { useLiveGiftCatalog } from '@/features/rooms/public/gift-catalog';
import { refreshWallet } from '@/features/rooms/public/wallet';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import { useGiftName } from './gift-name';
import type { GiftOutcome } from './orders/create-gift-sending';
import { RoomRecharge } from './RoomRecharge';
import { useBackpackTab } from './use-backpack-tab';
import { useGiftSending } from './use-gift-sending';

const TOAST_MS = 2500;

/** After these, the viewer may want to give something else. */
const isGiftLeft = (outcome: GiftOutcome) =>
  ['notSent', 'forbidden', 'refunded', 'reversed'].includes(outcome) ||
  outcome.startsWith('prepareRejected.');

interface GiftShopProps {
  visible: boolean;
  liveID: string;
  feed: { roomId: string; sessionId: string };
  onClose: () => void;
}

/** What a viewer can give in this room: the gifts that cost the same in the room's SDK and on the server. */
export function GiftShop({ visible, liveID, feed, onClose }: GiftShopProps) {
  const { t } = useTranslation('liveKit');
  const { gifts, isPending, error, refetch } = useLiveGiftCatalog();
  const inRoom = offeredGifts(useGiftState(liveID).usableGifts);
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  const { isSending, isConfirming, send } = useGiftSending({ liveID, ...feed });
  const backpackTab = useBackpackTab(feed, visible);
  const [recharge, setRecharge] = useState<'wanted' | 'needed' | null>(null);
  const [wantedCoins, setWantedCoins] = useState<number>();
  // Hiding the shop forgets the recharge sheet, so that the next opening starts with the gifts.
  // Each opening asks again for the wallet and the catalog, as both may have changed in between.
  useEffect(() => {
    if (!visible) return setRecharge(null);
    refreshWallet();
    void refetch();
  }, [visible, refetch]);

  const nameGift = useGiftName();
  // Written on every render because `give` goes on after an await, where its own `visible` is
  // still that of the render it began in.
  const isOpen = useRef(visible);
  isOpen.current = visible;

  // Both the id and the price must agree. A gift at 10 coins in the SDK and 12 on the server finds
  // nothing, so it is left out of the allowed ids and `give` refuses it.
  const find = ({ giftID, coins: price }: LiveGift) =>
    gifts.find(({ tencentGiftId, priceCoins }) => tencentGiftId === giftID && priceCoins === Number(price));

  async function give(gift: LiveGift) {
    const sold = find(gift);
    if (!sold) return showToast(t('gift.unavailable'));
    // Set before sending, so that the recharge sheet already has the price if the balance turns
    // out too small.
    setWantedCoins(sold.priceCoins);
    const outcome = await send(gift, sold);
    if (!outcome || outcome === 'cancelled') return;
    // Something else may have been opened meanwhile.
    if (outcome === 'insufficientBalance' && isOpen.current) return setRecharge('needed');
    // A balance too small also ends here when the shop has been closed meanwhile: the viewer gets
    // a toast in place of the sheet.
    if (outcome !== 'sent')
      showToast(t(outcome === 'forbidden' ? 'backpack.forbidden' : `gift.${outcome}`), TOAST_MS);
    // 'sent' is not among the outcomes that leave the gift with the viewer, so it closes the shop,
    // while 'refunded' keeps it open for another try.
    if (isOpen.current && !isGiftLeft(outcome)) onClose();
  }

  return (
    <>
      <GiftPicker
        visible={visible}
        liveID={liveID}
        nameGift={nameGift}
        allowedGiftIDs={inRoom.filter(find).map(({ giftID }) => giftID)}
        businessBalance={coins}
        sending={isSending}
        confirming={isConfirming}
        loading={isPending}
        loadError={error}
        onRetry={() => void refetch()}
        onGiftSelect={(gift) => void give(gift)}
        onRecharge={() => setRecharge('wanted')}
        onClose={onClose}
        alternateTab={backpackTab}
      />
      <RoomRecharge
        visible={visible && recharge !== null}
        priceCoins={wantedCoins}
        note={recharge === 'needed' ? t('gift.insufficientBalance') : undefined}
        onClose={() => setRecharge(null)}
      />
    </>
  );
}
