export * from '../bridge/HybridBridge';
export { type StateListenerKey, stateListenerKey } from '../bridge/listener-key';
export * from '../bridge/transcriber';
