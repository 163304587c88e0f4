export { useLiveAudienceState } from '../audience/audience-state';
