import cardBack from '@/assets/tarot/card-back.webp';
import { Circle, Ellipse, Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

const GOLD = '#F5B83D';
const SPARKLE = 'M12 0Q13.4 10.6 24 12Q13.4 13.4 12 24Q10.6 13.4 0 12Q10.6 10.6 12 0Z';

interface Size {
  width: number;
  height: number;
}

const Star = (size: Size) => (
  <Svg {...size} viewBox="0 0 24 24">
    <Path d={SPARKLE} fill={GOLD} />
  </Svg>
);

const Mark = (size: Size) => (
  <Svg {...size} viewBox="-3 -3 30 30">
    <Circle cx={12} cy={12} r={14} fill={PALETTE.white} stroke={PALETTE.brandLight} />
    <Path d={SPARKLE} fill={PALETTE.brandVivid} />
    <Circle cx={12} cy={12} r={2} fill="#FFE2AB" />
  </Svg>
);

const Orbit = (size: Size) => (
  <Svg {...size} viewBox="0 0 430 285" preserveAspectRatio="none" fill="none">
    <Ellipse cx={215} cy={332} rx={300} ry={285} stroke={PALETTE.brandLight} opacity={0.7} />
    <Ellipse
      cx={215}
      cy={332}
      rx={316}
      ry={299}
      stroke={PALETTE.brandLight}
      strokeDasharray="1 8"
      strokeLinecap="round"
      strokeWidth={2}
      opacity={0.6}
    />
  </Svg>
);

export const tarotAssets = { cardBack, Mark, Orbit, Star };
