/*
 * Draws the card for one proposed replacement, with picture, name, rating, specialties and a
 * control that asks for someone else. It holds no state of its own: what it shows comes from the
 * candidate, and a press on the control goes straight to the parent through onRefresh. The parent
 * also decides, through isSubmitting, when that control is locked.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { star } from '@/ui/pictures/glyphs/star';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

const ONLINE_GREEN = '#0B8043';
const STAR_GOLD = '#F0A42C';
/**
 * Caps the chips alone. The line under the name still joins the full list, so five specialties
 * give one line of five labels, cut at the card's width, and three chips.
 */
const MOST_CHIPS = 3;

export interface NewcomerReplacementCandidate {
  id: string;
  displayName: string;
  avatarUrl?: string | null;
  // As they are shown, in the reader's language.
  specialties: readonly string[];
  /**
   * Printed as it arrives, so rounding and the decimal sign must be settled before the candidate
   * is handed in.
   */
  rating: string;
  /**
   * Left out when undefined, while 0 is still shown, because the check compares with undefined
   * instead of testing for a truthy value.
   */
  sessions?: number;
}

interface CandidateCardProps {
  candidate: NewcomerReplacementCandidate;
  isSubmitting: boolean;
  onRefresh: () => void;
}

/**
 * The label doubles as the React key of its chip, so the first three specialties must differ from
 * one another.
 */
export function ReplacementCandidateCard({ candidate, isSubmitting, onRefresh }: CandidateCardProps) {
  const { t } = useTranslation('newcomerConsultation');
  const { specialties, sessions } = candidate;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.ring}>
          <RemotePicture url={candidate.avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
          <Text variant="caption2" weight="medium" style={styles.online}>
            Online
          </Text>
        </View>
        <View style={styles.facts}>
          <View style={styles.row}>
            <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.name}>
              {candidate.displayName}
            </Text>
            <Pressable
              role="button"
              analytics="newcomer-consultation.replacement.refresh"
              testID="newcomer-replacement-refresh"
              disabled={isSubmitting}
              hitSlop={14}
              onPress={onRefresh}
              style={styles.row}
            >
              <Glyph of={refresh} size={14} color={PALETTE.brand} />
              <Text variant="caption1" weight="medium" style={styles.accent}>
                {t('replacement.refresh')}
              </Text>
            </Pressable>
          </View>
          <Text variant="caption1" numberOfLines={1} style={styles.note}>
            {specialties.join('  |  ')}
          </Text>
          <View style={styles.row}>
            <Glyph of={star} size={14} color={STAR_GOLD} />
            <Text variant="footnote" weight="semiBold">
              {candidate.rating}
            </Text>
            {sessions !== undefined && (
              <Text variant="caption1" style={[styles.note, styles.sessions]}>
                {t('replacement.sessions', { count: sessions })}
              </Text>
            )}
          </View>
        </View>
      </View>
      <View style={styles.chips}>
        {specialties.slice(0, MOST_CHIPS).map((label) => (
          <Text key={label} variant="caption1" style={[styles.chip, styles.accent]}>
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The ring takes its size from the avatar: 60 plus 2 of padding and 2 of border on both sides
 * makes 68, so a radius of 36 is more than half and gives a full circle. The badge is positioned
 * absolutely and hangs 8 below, which keeps it from stretching the ring. In facts, minWidth 0 lets
 * a long name shrink and be cut instead of pushing the refresh control out. Text with rounded
 * corners needs overflow hidden, or its background can stay square on iOS.
 */
const styles = StyleSheet.create({
  card: { padding: 14, gap: 16, borderRadius: 20, backgroundColor: PALETTE.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    padding: 2,
    alignItems: 'center',
    borderRadius: 36,
    borderWidth: 2,
    borderColor: PALETTE.brandLight,
  },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  online: {
    position: 'absolute',
    bottom: -8,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 8,
    color: PALETTE.white,
    backgroundColor: ONLINE_GREEN,
  },
  facts: { flex: 1, minWidth: 0, gap: 3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, color: PALETTE.ink },
  accent: { color: PALETTE.brand },
  note: { color: PALETTE.inkMuted, lineHeight: 20 },
  sessions: { marginLeft: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: '#F8F2FF',
  },
});
