export { ProfilePickers } from '../chat/analysis/ProfilePickers';
