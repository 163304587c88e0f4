export { LiveStreamView } from '../stream-view/LiveStreamView';
