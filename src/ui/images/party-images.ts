/*
 * Maps party levels 1 to 5 to their badge images; other levels have no entry here.
 */
import level1 from '@/assets/party/level-badge-1.webp';
import level2 from '@/assets/party/level-badge-2.webp';
import level3 from '@/assets/party/level-badge-3.webp';
import level4 from '@/assets/party/level-badge-4.webp';
import level5 from '@/assets/party/level-badge-5.webp';

export const partyAssets = {
  levelBadges: { 1: level1, 2: level2, 3: level3, 4: level4, 5: level5 },
} as const;
