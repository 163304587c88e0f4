/*
 * Draws one message that came from the server, either as a consultation card or as a text bubble.
 * ServerMessage chooses by the message's kind and converts the rest to the local message shape, so
 * that TextBubble can draw server and local messages alike. The card adds specialty tags, which
 * start from what the message carries and improve as the master's details and the catalog load.
 */
import type {
  DirectMessage,
  DirectMessageTarget,
  MasterConsultationCard,
} from '@orlavo/shared-types/direct-message';
import { StyleSheet, View } from 'react-native';
import { useMasterDetail } from '@/features/master/public/queries';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowForward } from '@/ui/pictures/glyphs/arrow-forward';
import { ribbon } from '@/ui/pictures/glyphs/ribbon';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { PeerRow, TextBubble } from './TextBubble';

/**
 * Limits the specialty labels alone; the "..." that marks a cut list comes on top of it.
 */
const MAX_TAGS = 3;

interface ServerMessageProps {
  message: DirectMessage;
  target: DirectMessageTarget;
  /**
   * Receives the whole card, so the caller decides where a press leads.
   */
  onOpenMaster(card: MasterConsultationCard): void;
}

export function ServerMessage({ message, target, onOpenMaster }: ServerMessageProps) {
  const { t } = useTranslation('chat');
  // An unreadable date gives NaN, for which formatMessageTime returns an empty label.
  const timestamp = Date.parse(message.createdAt);
  // The card is handled first because it has no text; below this point the message is either
  // guidance or carries its own text.
  if (message.kind === 'master_consultation_card') {
    return (
      <PeerRow avatarUrl={target.avatarUrl} timestamp={timestamp}>
        <MasterCard card={message.card} name={target.name} onPress={() => onOpenMaster(message.card)} />
      </PeerRow>
    );
  }
  // Guidance takes its words from the translations instead of the message, and it is the one text
  // kind that passes on the target's avatar.
  const isGuidance = message.kind === 'system_guidance';
  const text = isGuidance ? t('directMessaging.masterGuidance.final') : message.text;
  // Only user_text counts as the user's own; other kinds that get here, guidance included, appear
  // on the peer's side.
  const sender = message.kind === 'user_text' ? 'self' : 'peer';
  return (
    <TextBubble
      message={{ id: message.id, kind: 'text', status: 'sent', sender, text, timestamp }}
      avatarUrl={isGuidance ? target.avatarUrl : null}
    />
  );
}

/**
 * Shows a pressable invitation to a consultation. It can be drawn at once from the card and the
 * name, since both lookups only refine the tags.
 */
function MasterCard({
  card,
  name,
  onPress,
}: {
  card: MasterConsultationCard;
  name: string;
  onPress(): void;
}) {
  const { t } = useTranslation('chat');
  const { master } = useMasterDetail({ masterId: card.masterId });
  const { catalog } = useMasterSpecialtiesCatalog();
  // The master's current specialties win once loaded; until then the ids saved in the card stand
  // in.
  const stored = master?.specialties ?? card.specialtyIds;
  // Without the catalog the stored values are shown as they are, and they give way to catalog
  // labels when it arrives.
  const labels = catalog ? resolveMasterSpecialties(stored, catalog).items.map(({ label }) => label) : stored;
  // Five labels become the first three and "...", four tags in all, while exactly three stay as
  // they are. An empty list hides the tag row.
  const tags = labels.length > MAX_TAGS ? [...labels.slice(0, MAX_TAGS), '...'] : labels;

  return (
    <Pressable
      accessibilityRole="button"
      analytics="direct-messaging.open_master_card"
      onPress={onPress}
      style={styles.frame}
    >
      <Gradient
        colors={[PALETTE.white, PALETTE.brandTint]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.card}
      >
        <View style={styles.head}>
          <Glyph of={ribbon} size={16} color={PALETTE.brand} />
          <Text variant="caption1" weight="medium" style={styles.eyebrow}>
            {t('directMessaging.masterCard.eyebrow', { name })}
          </Text>
          <View style={styles.arrow}>
            <Glyph of={arrowForward} size={14} color={PALETTE.white} />
          </View>
        </View>
        <Text variant="callout" weight="semiBold" style={styles.title}>
          {t('directMessaging.masterCard.title')}
        </Text>
        <Text variant="footnote" weight="regular" style={styles.body}>
          {t('directMessaging.masterCard.body')}
        </Text>
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag) => (
              <Text key={tag} variant="caption1" style={styles.tag}>
                {tag}
              </Text>
            ))}
          </View>
        )}
      </Gradient>
    </Pressable>
  );
}

/**
 * The small top left radius matches the peer bubble, whose sharper corner is also on the avatar's
 * side. The tags clip their overflow so that the background follows the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  card: {
    gap: 6,
    padding: 14,
    borderRadius: 18,
    borderTopLeftRadius: 4,
    borderWidth: 1,
    borderColor: PALETTE.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  eyebrow: { flex: 1, color: PALETTE.brandDeep },
  arrow: { padding: 5, borderRadius: 12, backgroundColor: PALETTE.brand },
  title: { color: PALETTE.ink },
  body: { color: PALETTE.inkSoft },
  tags: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    overflow: 'hidden',
    color: PALETTE.brandDeep,
    backgroundColor: '#E7D6FF',
  },
});
