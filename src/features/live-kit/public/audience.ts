export { useLiveAudienceState } from '../state/audience-state';
