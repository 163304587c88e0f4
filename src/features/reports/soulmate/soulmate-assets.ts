import backgroundBottom from '@/assets/reports/soulmate/background-bottom.webp';
import backgroundTop from '@/assets/reports/soulmate/background-top.webp';
import banner from '@/assets/reports/soulmate/banner.webp';
import female from '@/assets/reports/soulmate/female.webp';
import male from '@/assets/reports/soulmate/male.webp';
import mascot from '@/assets/reports/soulmate/mascot.webp';
import portraitGlow from '@/assets/reports/soulmate/portrait-glow.webp';
import resultBackground from '@/assets/reports/soulmate/result-background.webp';
import resultMoon from '@/assets/reports/soulmate/result-moon.webp';
import revealOutline from '@/assets/reports/soulmate/reveal-outline.webp';
import revealUnderlay from '@/assets/reports/soulmate/reveal-underlay.webp';
import unlimited from '@/assets/reports/soulmate/unlimited.webp';
import unlockNoise from '@/assets/reports/soulmate/unlock-noise.webp';

export const soulmateAssets = {
  backgroundBottom,
  backgroundTop,
  banner,
  female,
  male,
  mascot,
  portraitGlow,
  resultBackground,
  resultMoon,
  revealOutline,
  revealUnderlay,
  unlimited,
  unlockNoise,
};
