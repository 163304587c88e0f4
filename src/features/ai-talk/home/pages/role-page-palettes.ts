import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { PALETTE } from '@/ui/look/colors';

interface RolePagePalette {
  background: string;
  name: string;
  description: string;
  badge: string;
  badgeText: string;
  /** Rises behind the words from below, where the background itself would be too light for them. */
  ground?: string;
  /** Darkens the upper edge of the scene, so that the characters above it stay readable. */
  cover?: { color: string; height: number };
}

const ON_DARK = { name: PALETTE.white, description: 'rgba(255,255,255,0.8)' };

export const ROLE_PAGE_PALETTES: Record<ChatRoleId, RolePagePalette> = {
  orlavo: {
    background: '#D9D1FC',
    name: PALETTE.ink,
    description: PALETTE.slate,
    badge: 'rgba(222,208,252,0.7)',
    badgeText: PALETTE.brandBright,
  },
  tarot: { ...ON_DARK, background: '#160D22', badge: 'rgba(224,200,250,0.1)', badgeText: '#B378E8' },
  vedic: {
    ...ON_DARK,
    background: '#073F38',
    badge: 'rgba(243,229,188,0.6)',
    badgeText: '#113C2A',
    cover: { color: '#0B140B', height: 274 },
  },
  zodiac: {
    ...ON_DARK,
    background: '#8D93F6',
    ground: '#5C62D2',
    badge: 'rgba(65,113,243,0.5)',
    badgeText: PALETTE.white,
  },
  bazi: {
    ...ON_DARK,
    background: '#162B25',
    badge: 'rgba(119,223,174,0.3)',
    badgeText: PALETTE.white,
    cover: { color: '#0D0D0E', height: 296 },
  },
};

export const isDarkRole = (roleId: ChatRoleId): boolean => roleId !== 'orlavo';
