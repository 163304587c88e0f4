export {
  LiveStreamActionPanel,
  type LiveStreamActionPanelProps,
} from '../seat-actions/LiveStreamActionPanel';
