/*
 * Goes back from a profile page, with the tabs as the fallback.
 */
import { goBackOr } from '@/ui/page/go-back';

export const leavePage = () => goBackOr('/(tabs)');
