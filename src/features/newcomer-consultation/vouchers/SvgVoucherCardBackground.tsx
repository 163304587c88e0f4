/*
 * Draws the ticket-shaped backdrop of a voucher card: a faint copy of the outline 3 units lower as
 * a shadow, then the outline with its gradient and border.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

// 343 by 129 with a notch in either side, on a canvas that reaches beyond the card.
const TICKET =
  'M38 10H341a20 20 0 0 1 20 20V69a12 11.3 0 0 0 0 22.6V119a20 20 0 0 1-20 20H38a20 20 0 0 1-20-20V91.6a12 11.3 0 0 0 0-22.6V30a20 20 0 0 1 20-20Z';

export function SvgVoucherCardBackground() {
  // The fill finds its gradient by id, so each card needs its own. Characters from useId that
  // could upset the url(#id) reference, such as colons, are removed.
  const fill = `voucher-${useId().replace(/\W/g, '')}`;
  return (
    <View style={styles.canvas}>
      <Svg width="100%" height="100%" viewBox="0 0 379 165" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={fill} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={PALETTE.white} />
            <Stop offset="1" stopColor="#EBDDFF" />
          </LinearGradient>
        </Defs>
        <Path d={TICKET} transform="translate(0 3)" fill={PALETTE.brand} fillOpacity={0.12} />
        <Path
          d={TICKET}
          fill={`url(#${fill})`}
          fillOpacity={0.8}
          stroke={PALETTE.white}
          strokeOpacity={0.8}
        />
      </Svg>
    </View>
  );
}

/**
 * The offsets equal the margins around the outline in the view box: 18 at either side, 10 above,
 * 26 below. A card of 343 by 129 thus gets a canvas of 379 by 165.
 */
const styles = StyleSheet.create({
  canvas: { position: 'absolute', top: -10, bottom: -26, left: -18, right: -18, pointerEvents: 'none' },
});
