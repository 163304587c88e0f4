export { LiveList } from '../live-list/LiveList';
