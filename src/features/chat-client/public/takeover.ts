export { takeMessagingBack } from '../connection/take-messaging-back';
export { useMessagingTakeover } from '../connection/takeover';
