/*
 * Draws one giver's round avatar on the battle panel and hands that giver back when pressed. Side
 * and position pick a centre measured in the artwork's own frame, and all measures are scaled by
 * the panel's real width, so the avatar stays on its drawn seat at any size.
 */
import { StyleSheet } from 'react-native';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { DEFAULT_AVATAR_SOURCE } from '../images/Avatar';
import { ARTWORK, SEATS } from './artwork';
import type { BattleContributor } from './battle';

/** From the middle outwards. */
const CENTRES = { left: [360, 228, 102], right: [765, 897, 1023] };
/**
 * Counted from the top of the seats, not of the panel.
 */
const CENTRE_DOWN = 83;

interface ContributorSlotProps {
  user: BattleContributor;
  position: number;
  side: 'left' | 'right';
  /** In points. */
  artworkWidth: number;
  onPress?: (user: BattleContributor) => void;
}

/** One of those who have given most. */
export function ContributorSlot({ user, position, side, artworkWidth, onPress }: ContributorSlotProps) {
  const unit = artworkWidth / ARTWORK.width;
  const size = (position === 0 ? 100 : 88) * unit;
  // With a width of 375 the unit is 1/3: the first on the left is 33.3 wide, centred at 120, and
  // begins at 103.3. A position without a centre falls back to 0.
  const centre = (CENTRES[side][position] ?? 0) * unit;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={user.nickname || user.userID}
      analytics="live_kit.battle.contributor"
      disabled={!onPress}
      hitSlop={{ top: 4, bottom: 8, left: 4, right: 4 }}
      onPress={() => onPress?.(user)}
      style={[
        styles.slot,
        {
          left: centre - size / 2,
          top: (SEATS.top + CENTRE_DOWN) * unit - size / 2,
          width: size,
          height: size,
          borderRadius: size / 2,
        },
      ]}
    >
      <RemotePicture
        url={user.avatarURL}
        fallback={DEFAULT_AVATAR_SOURCE}
        style={{ width: size, height: size }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ slot: { position: 'absolute', overflow: 'hidden' } });
