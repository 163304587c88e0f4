import type { ChatRoleId } from '@orlavo/shared-types/chat';

interface TalkPalette {
  /** What the messages stand on. */
  ground: string;
  /** Behind the header, and faintly behind the composer. */
  canopy: string;
}

// The conversation's pictures are drawn in these tones, and melt into them.
export const TALK_PALETTES: Record<ChatRoleId, TalkPalette> = {
  orlavo: { ground: '#F5EFFF', canopy: '#E0CCFF' },
  tarot: { ground: '#FBEFF7', canopy: '#F1C8E6' },
  vedic: { ground: '#EDF8F3', canopy: '#BCE6D6' },
  zodiac: { ground: '#F0F2FF', canopy: '#CCD2FF' },
  bazi: { ground: '#F5F7EA', canopy: '#D3E4BE' },
};
