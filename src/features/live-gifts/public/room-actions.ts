export { GiftButton } from '../panel/GiftButton';
export { GiftSheetHost } from '../panel/GiftSheetHost';
