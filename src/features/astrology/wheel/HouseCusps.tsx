/*
 * Draws a dashed line for each house cusp, from the wheel's centre out to the planet guide circle,
 * with the house's number on the same longitude. The order of the cusps gives the numbers, so the
 * first entry is house 1.
 */
import { G, Line, SvgText } from '@/platform/vector';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { CENTER, PLANET_GUIDE_RADIUS, type PointAt, RING_INNER_RADIUS } from './geometry';

/**
 * At 142, between the guide circle at 136 and the ring's inner edge at 150.
 */
const NUMBER_RADIUS = RING_INNER_RADIUS - 8;

const ANGULAR = {
  line: { strokeDasharray: '4 3', strokeOpacity: 0.86, strokeWidth: 0.95 },
  number: { fontSize: 9, fontFamily: FONT_FAMILY.poppinsSemiBold },
};
const PLAIN = {
  line: { strokeDasharray: '2 3', strokeOpacity: 0.58, strokeWidth: 0.55 },
  number: { fontSize: 7.5, fontFamily: FONT_FAMILY.poppinsRegular },
};

export const HouseCusps = ({ cusps, pointAt }: { cusps: readonly number[]; pointAt: PointAt }) =>
  cusps.map((cusp, index) => {
    const house = index + 1;
    // Indexes 0, 3, 6 and 9, which are houses 1, 4, 7 and 10, get the heavier look.
    const look = index % 3 === 0 ? ANGULAR : PLAIN;
    const end = pointAt(cusp, PLANET_GUIDE_RADIUS);
    const { x, y } = pointAt(cusp, NUMBER_RADIUS);
    return (
      <G key={house}>
        <Line {...look.line} x1={CENTER} y1={CENTER} x2={end.x} y2={end.y} stroke="#676977" />
        <SvgText
          {...look.number}
          x={x}
          y={y + 3}
          fill="#20212A"
          textAnchor="middle"
          testID={`natal-house-label-${house}`}
        >
          {house}
        </SvgText>
      </G>
    );
  });
