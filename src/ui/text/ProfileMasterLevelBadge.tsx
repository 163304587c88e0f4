/*
 * Shows the picture of a level, and that of level 1 when the level is missing or has no picture.
 */
import { Image, StyleSheet } from 'react-native';
import { levelBadges } from '@/ui/pictures/images/party-level-badges';

const isLevel = (level?: number | null): level is keyof typeof levelBadges =>
  typeof level === 'number' && Object.hasOwn(levelBadges, level);

interface ProfileMasterLevelBadgeProps {
  level?: number | null;
  testIDPrefix?: string;
}

export function ProfileMasterLevelBadge({ level, testIDPrefix }: ProfileMasterLevelBadgeProps) {
  // The test id ends in the level shown, not the one given: a null level with the prefix "badge"
  // gives "badge-1".
  const shown = isLevel(level) ? level : 1;
  return (
    <Image
      source={levelBadges[shown]}
      style={styles.badge}
      testID={testIDPrefix && `${testIDPrefix}-${shown}`}
    />
  );
}

const styles = StyleSheet.create({ badge: { width: 21, height: 20 } });
