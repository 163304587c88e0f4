/*
 * A round button with the white share glyph, whose press is left to the caller. The glyph has no
 * text, so label is what a screen reader announces.
 */
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { shareSocialOutline } from '@/ui/pictures/glyphs/share-social-outline';
import { LiveRoomActionButton } from '../LiveRoomActionButton';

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
