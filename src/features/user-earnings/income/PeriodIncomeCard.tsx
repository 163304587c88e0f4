/*
 * Shows the income of a chosen period with a row of tabs to change that period. The choice lives
 * in a hook which the owner calls, and the card gets its result as a prop, so the owner can load
 * data for the same range that the tabs show. Pressing a tab changes the option, which builds a
 * new range and renders both again.
 */
import {
  buildUserEarningsRange,
  USER_EARNINGS_RANGE_OPTIONS,
  type UserEarningsRangeOption,
} from '@orlavo/shared-types/user-earnings';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { type Income, IncomeGround } from './IncomeGround';

/** The range stays as it was when its option was chosen, also past midnight. */
export function usePeriod() {
  const [option, choose] = useState<UserEarningsRangeOption>('today');
  // Built again when the option changes and not on each render, so the range's ends stay the same
  // between renders. Pressing the chosen tab once more sets an equal state and leaves the range as
  // it is.
  const range = useMemo(() => buildUserEarningsRange(option), [option]);
  return { option, choose, range };
}

interface PeriodIncomeCardProps extends Income {
  period: ReturnType<typeof usePeriod>;
  caption?: string;
  labelOf: (option: UserEarningsRangeOption) => string;
  analytics: string;
}

export const PeriodIncomeCard = ({
  period,
  caption,
  labelOf,
  analytics,
  ...income
}: PeriodIncomeCardProps) => (
  <IncomeGround {...income}>
    {caption ? (
      <Text variant="caption1" weight="regular" style={styles.soft}>
        {caption}
      </Text>
    ) : null}
    <View accessibilityRole="tablist" style={styles.pills}>
      {USER_EARNINGS_RANGE_OPTIONS.map((option) => {
        // The selected state is given to accessibility as well as to the colours, so it doesn't
        // depend on sight.
        const selected = option === period.option;
        return (
          <Pressable
            key={option}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            analytics={analytics}
            hitSlop={4}
            onPress={() => period.choose(option)}
            style={[styles.pill, selected && styles.chosen]}
          >
            <Text
              variant="caption1"
              weight="medium"
              numberOfLines={1}
              style={selected ? styles.white : styles.soft}
            >
              {labelOf(option)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  </IncomeGround>
);

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: 8, marginTop: 12 },
  pill: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  chosen: { backgroundColor: PALETTE.brand },
  soft: { color: PALETTE.inkSoft },
  white: { color: PALETTE.white },
});
