/*
 * Asks for the insight page ahead of navigation, by its route.
 */
import { loadPageAhead } from '@/platform/page-code';

export const preloadFortuneInsightScreen = () => loadPageAhead('/fortune-insight');
