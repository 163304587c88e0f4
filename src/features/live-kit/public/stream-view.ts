export type { TappedUser } from '../stream-view/route-tap';
export { type LiveStreamViewHandle, type StageBackground, StreamStage } from '../stream-view/StreamStage';
export type { Rect, Size } from '../stream-view/shapes';
