import { PALETTE } from '@/ui/look/colors';

// White text reads on the first two.
export const BRAND_FILL = [PALETTE.brand, '#7226DC'] as const;
export const FAILED_FILL = [PALETTE.danger, PALETTE.danger] as const;
export const DISABLED_FILL = [PALETTE.edge, PALETTE.edge] as const;
