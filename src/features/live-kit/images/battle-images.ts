import barLeft from '@/assets/live/battle/bar-left.webp';
import barRight from '@/assets/live/battle/bar-right.webp';
import defeat from '@/assets/live/battle/defeat.webp';
import draw from '@/assets/live/battle/draw.webp';
import marker from '@/assets/live/battle/marker.webp';
import markerGlow from '@/assets/live/battle/marker-glow.webp';
import seats from '@/assets/live/battle/seats.webp';
import spark from '@/assets/live/battle/spark.webp';
import start from '@/assets/live/battle/start.webp';
import timePlate from '@/assets/live/battle/time-plate.webp';
import victory from '@/assets/live/battle/victory.webp';

/** The seats lie in a frame of 1125 x 133, 120 below the top of the battle's panel, which is 253 high. */
export const battleImages = {
  barLeft,
  barRight,
  defeat,
  draw,
  marker,
  markerGlow,
  seats,
  spark,
  start,
  timePlate,
  victory,
} as const;
