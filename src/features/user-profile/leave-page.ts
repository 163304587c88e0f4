import { goBackOr } from '@/ui/go-back';

export const leavePage = () => goBackOr('/(tabs)');
