export { listItem, ME, PEER, uuid } from '../testing/messaging';
