/*
 * Draws the badge picture of a level at a fixed size, showing that of level 1 when the level is
 * missing or has no picture of its own.
 */
import { Image, StyleSheet } from 'react-native';
import { partyAssets } from '@/ui/images/party-images';

const { levelBadges } = partyAssets;

const isLevel = (level: number | undefined): level is keyof typeof levelBadges =>
  level !== undefined && Object.hasOwn(levelBadges, level);

export const ProfileMasterLevelBadge = ({ level }: { level?: number }) => (
  <Image source={levelBadges[isLevel(level) ? level : 1]} style={styles.badge} />
);

const styles = StyleSheet.create({ badge: { width: 21, height: 20 } });
