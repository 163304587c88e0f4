import { goBackOr } from '@/ui/go-back';

export const leaveRealtimeCallRoom = (): void => goBackOr('/(tabs)/party');
