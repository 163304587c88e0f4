import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface PointsCenterHeaderProps {
  title: string;
  backLabel: string;
  rulesLabel: string;
  onBack: () => void;
  onOpenRules: () => void;
}

export const PointsCenterHeader = ({
  title,
  backLabel,
  rulesLabel,
  onBack,
  onOpenRules,
}: PointsCenterHeaderProps) => (
  <InsetPageHeader
    title={title}
    accessibilityLabel={backLabel}
    onBackPress={onBack}
    rightSlotWidth={72}
    rightSlot={
      <Pressable
        analytics="home.points_center.open_instructions"
        accessibilityRole="link"
        accessibilityLabel={rulesLabel}
        hitSlop={12}
        onPress={onOpenRules}
      >
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.rules}>
          {rulesLabel}
        </Text>
      </Pressable>
    }
  />
);

const styles = StyleSheet.create({ rules: { color: PALETTE.brandDeep, textAlign: 'right' } });
