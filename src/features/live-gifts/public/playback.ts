export { GiftPlaybackControls } from '../playback/GiftPlaybackControls';
