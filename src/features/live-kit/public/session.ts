export {
  callNativeAPI,
  currentRoomMembershipGeneration,
  type NativeCallOptions,
} from '../calls/call-native-api';
export {
  awaitLateNativeResult,
  isNativeTimeoutError,
  nativeTimeoutError,
  type StateResult,
} from '../calls/state-result';
export { validateRequired } from '../calls/validate-required';
export * from '../devices/foreground-service';
export * from '../devices/open-guard';
export { addLiveListListener } from '../live-list/use-live-list-state';
export * from '../session/live-session';
export * from '../session/resets';
