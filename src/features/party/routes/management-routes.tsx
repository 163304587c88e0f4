import { PlaceholderScreen as LiveRoomManagementScreen } from '@/ui/PlaceholderScreen';

export const LiveRoomManagementBlacklistRoute = () => <LiveRoomManagementScreen tab="blacklist" />;
export const LiveRoomManagementHistoryRoute = () => <LiveRoomManagementScreen tab="records" />;
