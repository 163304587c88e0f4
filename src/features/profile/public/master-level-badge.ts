export { ProfileMasterLevelBadge } from '../me/ProfileMasterLevelBadge';
