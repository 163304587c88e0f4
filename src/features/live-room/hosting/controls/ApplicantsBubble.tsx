/*
 * Draws a bubble at the top right with the faces of the first two applicants, the number of the
 * others and a line with the total. It keeps no state: the parent decides when it appears and what
 * a press opens. It doesn't handle an empty list specially, so the parent shows it only when
 * somebody is waiting.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '@/features/live-kit/images/Avatar';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface ApplicantsBubbleProps {
  /**
   * The order matters, as the first two are the ones shown by face.
   */
  applicants: readonly LiveUser[];
  onPress: () => void;
}

/** Who is asking for a seat, until the host looks. */
export function ApplicantsBubble({ applicants, onPress }: ApplicantsBubbleProps) {
  const { t } = useTranslation('liveKit');
  // Added to the fixed offsets to stay clear of a notch: a top inset of 44 puts the bubble at 184.
  const { top, right } = useSafeAreaInsets();
  // Five applicants give two faces and +3, while two give no third circle.
  return (
    <Pressable
      accessibilityRole="button"
      analytics="live.anchor.open_applicants"
      onPress={onPress}
      style={[styles.bubble, { top: top + 140, right: right + 15 }]}
      testID="live-applicants"
    >
      <View style={styles.faces}>
        {applicants.slice(0, 2).map(({ userID, avatarURL }, index) => (
          <View key={userID} style={[styles.face, index > 0 && styles.second]}>
            <Avatar url={avatarURL} size={30} />
          </View>
        ))}
        {applicants.length > 2 && (
          <View style={[styles.face, styles.second, styles.more]}>
            <Text variant="caption1" weight="semiBold" style={styles.moreText}>
              +{applicants.length - 2}
            </Text>
          </View>
        )}
      </View>
      <Text variant="caption1" weight="medium" numberOfLines={2} style={styles.text}>
        {t('anchor.applyCoGuest', { count: applicants.length })}
      </Text>
    </Pressable>
  );
}

/**
 * A face is 34 wide, an avatar of 30 and a border of 2 on either side, so the circle with the
 * number has that size too. The negative margin makes them overlap, and the white border keeps
 * them apart.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    minWidth: 100,
    maxWidth: 140,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 20,
    backgroundColor: PALETTE.white,
  },
  faces: { flexDirection: 'row' },
  face: { borderWidth: 2, borderColor: PALETTE.white, borderRadius: 17 },
  second: { marginLeft: -10 },
  more: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.brandTint,
  },
  moreText: { color: PALETTE.ink },
  text: { color: PALETTE.ink, textAlign: 'center' },
});
