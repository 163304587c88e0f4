import { useEggPanel } from './use-egg-panel';

/** Whether a room has the game, and whether it fills this user's backpack. Without a room, neither. */
export function useEggOffer(roomId: string | undefined, isInView: boolean) {
  const { data } = useEggPanel(roomId ?? '', isInView);
  const isOffered = isInView && data?.enabled === true;
  return { isOffered, winsGoToBackpack: isOffered && data.rewardDestination === 'backpack' };
}
