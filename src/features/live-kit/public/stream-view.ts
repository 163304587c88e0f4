export { type LiveStreamViewHandle, type StageBackground, StreamStage } from '../stream-view/StreamStage';
