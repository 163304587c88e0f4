/*
 * Bundles one badge for each party level from 1 to 5.
 */
import level1 from '@/assets/party/level-1.webp';
import level2 from '@/assets/party/level-2.webp';
import level3 from '@/assets/party/level-3.webp';
import level4 from '@/assets/party/level-4.webp';
import level5 from '@/assets/party/level-5.webp';

/**
 * The keys are literal numbers, so a plain number must be narrowed first.
 */
export const levelBadges = { 1: level1, 2: level2, 3: level3, 4: level4, 5: level5 } as const;
