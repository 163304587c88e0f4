import { goBackOr } from '@/ui/page/go-back';

export const leaveRealtimeCallRoom = (): void => goBackOr('/(tabs)/party');
