/*
 * Decides whether the gift picker gets a backpack page, and builds it. Gifts already held or an
 * egg offer whose wins go to the backpack can each call for it, and both are asked with the
 * picker's open state. The decision is then held in state, so that a later change in either source
 * doesn't take the page away from an open picker.
 */
import { useState } from 'react';
import type { GiftPickerTab } from '@/features/live-kit/gifts/GiftPicker';
import { useTranslation } from '@/i18n';
import { useEggOffer } from '../games/lucky-egg/use-egg-offer';
import { BackpackTabIcon, GameBackpackContent } from './backpack/GameBackpackContent';
import { useHasBackpack } from './backpack/use-game-backpack';

interface RoomNames {
  roomId: string;
  sessionId: string;
}

/** The gift picker's second page, for viewers who have won something or could. It stays until the picker closes. */
export function useBackpackTab(room: RoomNames, isPickerOpen: boolean): GiftPickerTab | undefined {
  const { t } = useTranslation('liveKit');
  const hasGifts = useHasBackpack({ enabled: isPickerOpen });
  const { winsGoToBackpack } = useEggOffer(room.roomId, isPickerOpen);
  const hasBackpack = hasGifts || winsGoToBackpack;
  const [isOffered, setOffered] = useState(false);
  // Set while rendering, so React renders again before anything is shown with the old value. When
  // hasBackpack turns false in an open picker, isOffered keeps the right side true; closing makes
  // it false. One flip makes both sides equal, so this can't loop.
  if (isOffered !== (isPickerOpen && (isOffered || hasBackpack))) setOffered(!isOffered);
  if (!isOffered) return undefined;
  return {
    label: t('backpack.bag'),
    icon: <BackpackTabIcon />,
    renderContent: (onShowGifts, onRecharge) => (
      <GameBackpackContent {...room} onShowGifts={onShowGifts} onRecharge={onRecharge} />
    ),
  };
}
