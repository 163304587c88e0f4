import { loadPageAhead } from '@/platform/page-code';

export const preloadMoreServicesScreen = () => loadPageAhead('/more-services');
