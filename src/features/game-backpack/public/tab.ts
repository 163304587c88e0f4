export { BackpackTabIcon, GameBackpackContent } from '../GameBackpackContent';
export { useHasBackpack } from '../use-game-backpack';
