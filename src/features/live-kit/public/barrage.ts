export {
  type BarrageMessage,
  barrageMessageId,
  isBarrageTextMessage,
  isLocalBarrageTip,
} from '../state/barrage/message';
export {
  appendLocalTip,
  hasToldMessages,
  sendCustomMessage,
  sendTextMessage,
  useBarrageState,
  useBarrageValue,
  useMaySendMessages,
} from '../state/barrage/use-barrage-state';
export {
  type BarrageVisibility,
  BarrageVisibilityProvider,
  MAX_DISPLAYED_BARRAGE_MESSAGES,
} from '../state/barrage/visibility';
