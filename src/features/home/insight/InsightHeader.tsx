/*
 * Draws the top row of the insight screen and the label of a single tab. Both keep no state: the
 * name, the active tab and what a press does come from outside, and only going back is decided
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { BackButton } from '@/ui/buttons/BackButton';
import { CircularBackgroundContainer } from '@/ui/look/CircularBackgroundContainer';
import { PALETTE } from '@/ui/look/colors';
import { CurvedTabUnderline } from '@/ui/page/CurvedTabUnderline';
import { goBackOr } from '@/ui/page/go-back';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { PAGE_INSET } from './Section';

/**
 * The name takes the room between the two buttons and is cut to one line, so a long one doesn't
 * push the profile button off the row.
 */
export function InsightHeader({ name, onProfilePress }: { name: string; onProfilePress: () => void }) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.header}>
      <BackButton
        analytics="home.fortune_insight.back"
        accessibilityLabel={t('fortuneInsight.back')}
        onPress={() => goBackOr('/')}
      />
      <Text variant="heading" weight="medium" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <ProfilesButton accessibilityLabel={t('fortuneInsight.switchProfile')} onPress={onProfilePress} />
    </View>
  );
}

/**
 * `analytics` stands after the spread, so the props can't override it.
 */
const ProfilesButton = (props: { accessibilityLabel: string; onPress: () => void }) => (
  <CircularBackgroundContainer {...props} analytics="home.home_user_profiles_button.open_profile_picker">
    <profileIcons.editUser width={24} height={24} />
  </CircularBackgroundContainer>
);

/**
 * An active tab shows in its colour and its underline, and is announced as selected. The
 * underline's box is there for an inactive tab too, so the label doesn't move when the tab is
 * chosen.
 */
export const TabLabel = ({
  active = false,
  label,
  onPress,
}: {
  active?: boolean;
  /**
   * Also read out by screen readers, in full even where the visible text is cut off.
   */
  label: string;
  onPress: () => void;
}) => (
  <Pressable
    analytics="home.fortune_insight.select_tab"
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ selected: active }}
    onPress={onPress}
    style={styles.tab}
  >
    <Text
      variant="footnote"
      weight="medium"
      numberOfLines={1}
      style={[styles.label, active && styles.activeLabel]}
    >
      {label}
    </Text>
    <View style={styles.underline}>{active && <CurvedTabUnderline />}</View>
  </Pressable>
);

/**
 * Tabs grow and shrink from the width of their labels, so a longer one gets more room. Of a tab's
 * height of 44, the underline takes 7 and its margin 4, which leaves 33 for the label.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: PAGE_INSET,
    paddingTop: 8,
  },
  name: { flex: 1, color: PALETTE.ink, textAlign: 'center' },
  tab: { flexGrow: 1, flexShrink: 1, height: 44, alignItems: 'center', justifyContent: 'flex-end' },
  label: { fontSize: 14, color: PALETTE.inkMuted },
  activeLabel: { color: PALETTE.brand },
  underline: { height: 7, justifyContent: 'flex-end', marginBottom: 4 },
});
