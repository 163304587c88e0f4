/*
 * Draws the master's summary card and opens the profile sheet on a press. Whether the sheet is
 * open is held here and passed down, and the sheet asks for its closing through onClose. The card
 * can be drawn before the record arrives, as name and rating have fallbacks, but it can't be
 * opened until then.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { PartProps } from '../ConsultPage';
import { MasterSheet } from './MasterSheet';
import { MasterAvatar, Rating, Specialties } from './master-parts';

/**
 * Indexed directly by availabilityStatus, so a new status needs a colour here and a text under
 * detail.badges.
 */
const STATUS_COLORS = { online: '#0B7A4B', busy: PALETTE.rose, offline: PALETTE.inkMuted };

export function MasterCard({ area, master }: PartProps) {
  const { t } = useTranslation('party');
  const [isOpen, setIsOpen] = useState(false);
  const { record, name, block } = master;
  // Whether they are online is nothing to those who can't reach them.
  const status = block ? undefined : record?.availabilityStatus;

  // The pressable is a clear layer over the whole card and comes last, so it lies on top and takes
  // a touch anywhere. A busy master gets a rose badge and a lit ring; an offline one gets a badge
  // without the light, and a blocked or unknown one neither.
  return (
    <>
      <View style={styles.card}>
        <View style={styles.portrait}>
          <MasterAvatar master={master} size={64} isLit={status !== undefined && status !== 'offline'} />
          {status && (
            <View style={[styles.status, { backgroundColor: STATUS_COLORS[status] }]}>
              <Text variant="caption2" weight="semiBold" style={styles.statusLabel}>
                {t(`detail.badges.${status}`)}
              </Text>
            </View>
          )}
        </View>
        <View style={styles.words}>
          <View style={styles.head}>
            <Text variant="callout" weight="semiBold" numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            <Rating master={master} />
          </View>
          <Specialties master={master} testID="master-chat-consult-master-card-specialties" />
        </View>
        <Glyph of={chevronForward} size={18} color={PALETTE.greyViolet} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('a11y.card', { name })}
          analytics={`${area}.open_master_profile`}
          testID="master-chat-consult-master-card"
          disabled={!record}
          onPress={() => setIsOpen(true)}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <MasterSheet area={area} master={master} visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/**
 * The negative margin draws the badge 12 up over the lower edge of the avatar. The name may
 * shrink, which keeps the rating beside a long one.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 14,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  portrait: { alignItems: 'center' },
  status: { marginTop: -12, paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10 },
  statusLabel: { color: PALETTE.white },
  words: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, color: PALETTE.ink },
});
