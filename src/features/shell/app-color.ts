import { PALETTE } from '@/ui/look/colors';

// Behind every page, and behind the app itself.
export const APP_COLOR = PALETTE.page;
