export { LiveStreamActionPanel } from '../seats/LiveStreamActionPanel';
export { isOn } from '../seats/list-seat-actions';
export { switchOwnDevice } from '../seats/switch-device';
