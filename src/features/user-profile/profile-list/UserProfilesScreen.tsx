/*
 * Shows the profile list as a page; choosing a profile selects it and leaves.
 */
import { AppBackground } from '@/ui/look/AppBackground';
import { leavePage } from '../leave-page';
import { UserProfilesPanel } from './UserProfilesPanel';

export const UserProfilesScreen = () => (
  <AppBackground>
    <UserProfilesPanel onClose={leavePage} />
  </AppBackground>
);
