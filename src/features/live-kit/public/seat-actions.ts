export { LiveStreamActionPanel } from '../seat-actions/LiveStreamActionPanel';
export { isOn } from '../seat-actions/list-seat-actions';
export { switchOwnDevice } from '../seat-actions/switch-device';
