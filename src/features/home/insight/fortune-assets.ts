/*
 * Gathers the fortune pictures in one object, so that other code picks them by key and doesn't
 * know file names. The lucky boost themes and the icon of that section read from it, so a renamed
 * key must be changed there too.
 */
import career from '@/assets/fortune/career.webp';
import direction from '@/assets/fortune/direction.webp';
import food from '@/assets/fortune/food.webp';
import overallFortuneMascot from '@/assets/fortune/fortune-all.webp';
import guidance from '@/assets/fortune/guidance.webp';
import health from '@/assets/fortune/health.webp';
import love from '@/assets/fortune/love.webp';
import luckyGemstone from '@/assets/fortune/lucky-gemstone.webp';
import luckyType from '@/assets/fortune/lucky-type.webp';
import match from '@/assets/fortune/match.webp';
import number from '@/assets/fortune/number.webp';
import watchOutFor from '@/assets/fortune/watch-out-for.webp';
import wealth from '@/assets/fortune/wealth.webp';

export const fortuneAssets = {
  overallFortuneMascot,
  luckyType,
  guidance,
  love,
  career,
  wealth,
  health,
  number,
  luckyGemstone,
  direction,
  food,
  match,
  watchOutFor,
};
