import { PALETTE } from '@/ui/colors';

// Behind every page, and behind the app itself.
export const APP_COLOR = PALETTE.page;
