export { isInCallInAnotherWindow, markCallRoom } from '../call-claim';
