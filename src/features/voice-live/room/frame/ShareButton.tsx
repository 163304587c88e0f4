/*
 * Draws a round button with a white share glyph. The spoken label, the analytics id and the press
 * all come from the caller, which therefore decides what is shared.
 */
import { LiveRoomActionButton } from '@/features/rooms/public/action-button';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { shareSocialOutline } from '@/ui/glyphs/share-social-outline';

interface ShareButtonProps {
  label: string;
  analytics: string;
  onPress: () => void;
}

export const ShareButton = ({ label, analytics, onPress }: ShareButtonProps) => (
  <LiveRoomActionButton variant="round" accessibilityLabel={label} analytics={analytics} onPress={onPress}>
    <Glyph of={shareSocialOutline} size={20} color={PALETTE.white} />
  </LiveRoomActionButton>
);
