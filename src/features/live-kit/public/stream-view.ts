export type { TappedUser } from '../stream-view/route-tap';
export {
  type ActionPanel,
  type BattlePlace,
  type LiveStreamViewHandle,
  type StageBackground,
  StreamStage,
  type StreamStageProps,
} from '../stream-view/StreamStage';
export type { Rect, Size } from '../stream-view/shapes';
