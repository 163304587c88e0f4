export {
  type BarrageMessage,
  barrageMessageId,
  barrageTextOf,
  isBarrageTextMessage,
  isLocalBarrageTip,
} from '../chat/barrage-message';
export {
  type BarrageVisibility,
  BarrageVisibilityProvider,
  MAX_DISPLAYED_BARRAGE_MESSAGES,
} from '../chat/barrage-visibility';
export {
  appendLocalTip,
  hasToldMessages,
  sendCustomMessage,
  sendTextMessage,
  useBarrageState,
  useBarrageValue,
  useMaySendMessages,
} from '../chat/use-barrage-state';
