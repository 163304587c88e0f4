import { createLiveGiftSendController } from './create-send-controller';

/** The app's one: two of them would send side by side. */
const controller = createLiveGiftSendController();

export const sendSelectedLiveGift = controller.sendSelected;
export const recoverPendingLiveGift = controller.recoverPending;
