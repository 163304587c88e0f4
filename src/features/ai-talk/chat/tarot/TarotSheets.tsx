/*
 * Stacks the draw overlay, the credit pack sheet and the recharge sheet over the chat, and moves
 * the user between the last two. Too few coins lead from packs to recharge, and leaving recharge,
 * paid or not, leads back to packs with the same pack chosen. The parent holds whether packs are
 * open; recharge and the chosen pack are kept here. The overlay is keyed by its action, so another
 * action starts with fresh state.
 */
import type { TarotCreditPackListResponse } from '@orlavo/shared-types/tarot';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { RechargePackageSheet } from '@/features/billing/public/recharge-sheet';
import { TarotCreditPackSheet } from '@/features/tarot/public/credit-pack-sheet';
import { TAROT_CREDIT_PACKS_QUERY_KEY } from '@/features/tarot/public/credits';
import { TarotReadingDrawOverlay } from '@/features/tarot/public/draw-overlay';
import { updateBillingWalletSnapshot } from '@/store/billing.store';
import { replaceTarotCatalogWallet } from './tarot-catalog-wallet';
import type { TarotDraw } from './use-tarot-draw';

interface TarotSheetsProps {
  draw: TarotDraw;
  areCreditPacksOpen: boolean;
  setCreditPacksOpen: (isOpen: boolean) => void;
  /** There are more readings now. */
  onPurchased: () => void;
}

/** What a tarot question opens over the chat: the draw, more readings, and coins to buy them with. */
export function TarotSheets({ draw, areCreditPacksOpen, setCreditPacksOpen, onPurchased }: TarotSheetsProps) {
  const queryClient = useQueryClient();
  const [isRechargeOpen, setRechargeOpen] = useState(false);
  // Chosen before the coins ran short, and again afterwards.
  const [pack, setPack] = useState<{ code: string; priceCoins: number } | null>(null);

  // Serves both closing and paying, so that the two sheets swap places in one step.
  const returnToPacks = () => {
    setRechargeOpen(false);
    setCreditPacksOpen(true);
  };
  return (
    <>
      {draw.action && (
        <TarotReadingDrawOverlay
          key={draw.action.actionId}
          request={draw.request}
          reading={draw.reading}
          loadReading={draw.loadReading}
          visible={draw.isOpen}
          onCancel={draw.minimize}
          onComplete={draw.complete}
        />
      )}
      <TarotCreditPackSheet
        visible={areCreditPacksOpen}
        initialPackCode={pack?.code}
        onClose={() => setCreditPacksOpen(false)}
        onPurchased={() => {
          setCreditPacksOpen(false);
          onPurchased();
        }}
        onInsufficientCoins={(code, priceCoins) => {
          // Remembered for both sheets: the price goes to the recharge sheet, and the code
          // preselects the pack on return.
          setPack({ code, priceCoins });
          setCreditPacksOpen(false);
          setRechargeOpen(true);
        }}
      />
      <RechargePackageSheet
        analyticsContext="tarot.billing.recharge"
        priceCoins={pack?.priceCoins}
        visible={isRechargeOpen}
        onClose={returnToPacks}
        onPaymentFailure={() => {}}
        onPaymentSuccess={({ wallet }) => {
          // The new balance goes to the billing store and into the cached pack list, so the packs
          // show it on return without being fetched again.
          updateBillingWalletSnapshot(wallet);
          // If no pack list is cached, the updater gives back undefined, and the query client then
          // leaves the cache as it is.
          queryClient.setQueryData<TarotCreditPackListResponse>(TAROT_CREDIT_PACKS_QUERY_KEY, (catalog) =>
            replaceTarotCatalogWallet(catalog, wallet),
          );
          returnToPacks();
        }}
      />
    </>
  );
}
