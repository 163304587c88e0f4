export { TakeoverNotice } from '../connection/TakeoverNotice';
export { useMessagingTakeover } from '../im/takeover';
