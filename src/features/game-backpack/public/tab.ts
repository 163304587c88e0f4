export { useHasBackpack } from '../hooks/use-game-backpack';
export { BackpackTabIcon, GameBackpackContent } from '../view/GameBackpackContent';
