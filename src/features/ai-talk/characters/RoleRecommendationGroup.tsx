import type {
  ChatAgent,
  ChatRoleId,
  ChatRoleRecommendation,
  ProfessionalRoleId,
} from '@orlavo/shared-types/chat';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { CharacterPortrait } from './CharacterPortrait';
import { useChatAgentCatalog } from './use-chat-agent-catalog';

interface RoleRecommendationGroupProps {
  recommendation: ChatRoleRecommendation;
  onSelect: (recommendationId: string, targetRoleId: ProfessionalRoleId) => void;
  /** Whom the conversation is being handed to. */
  pendingTargetRoleId?: ChatRoleId | null;
  disabled?: boolean;
}

/** The colleagues to whom a character would hand the conversation over. */
export function RoleRecommendationGroup({
  recommendation,
  onSelect,
  pendingTargetRoleId,
  disabled = false,
}: RoleRecommendationGroupProps) {
  const { data: catalog } = useChatAgentCatalog();
  const { id, candidates, status, selectedRoleId } = recommendation;
  const isClosed = disabled || Boolean(pendingTargetRoleId) || status !== 'available';
  return (
    <View style={styles.group} testID={`talk-recommendation-${id}`}>
      {candidates.map(({ targetRoleId }) => (
        <RecommendationCard
          key={targetRoleId}
          roleId={targetRoleId}
          agent={catalog?.agents.find(({ roleId }) => roleId === targetRoleId)}
          isSelected={selectedRoleId === targetRoleId}
          isBusy={pendingTargetRoleId === targetRoleId}
          isClosed={isClosed}
          isExpired={status === 'expired'}
          onPress={() => onSelect(id, targetRoleId)}
        />
      ))}
    </View>
  );
}

interface RecommendationCardProps {
  roleId: ProfessionalRoleId;
  agent?: ChatAgent;
  isSelected: boolean;
  isBusy: boolean;
  isClosed: boolean;
  isExpired: boolean;
  onPress: () => void;
}

function RecommendationCard({
  roleId,
  agent,
  isSelected,
  isBusy,
  isClosed,
  isExpired,
  onPress,
}: RecommendationCardProps) {
  const { t } = useTranslation('chat');
  const isDisabled = isClosed || agent?.availability !== 'available';
  return (
    <Pressable
      analytics="chat.talk.recommendation.select"
      testID={`talk-recommendation-select-${roleId}`}
      accessibilityRole="button"
      accessibilityHint={t('talk.selectRole')}
      accessibilityState={{ disabled: isDisabled, selected: isSelected, busy: isBusy }}
      disabled={isDisabled}
      onPress={onPress}
    >
      <View style={[styles.card, isSelected && styles.selected, isExpired && styles.expired]}>
        <CharacterPortrait roleId={roleId} avatarUri={agent?.avatar} size={50.872} />
        <Text numberOfLines={2} style={styles.name}>
          {agent?.name ?? ''}
        </Text>
        {agent?.subtitle ? (
          <View style={styles.badge}>
            <Text numberOfLines={2} style={styles.subtitle}>
              {agent.subtitle}
            </Text>
          </View>
        ) : null}
        {isBusy && <ActivityIndicator size="small" style={styles.spinner} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: {
    width: 108,
    minHeight: 123.429,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingVertical: 10,
    paddingHorizontal: 7,
    backgroundColor: 'rgba(255,255,255,0.5)',
    borderTopLeftRadius: 33.061,
    borderTopRightRadius: 17.633,
    borderBottomRightRadius: 33.061,
    borderBottomLeftRadius: 17.633,
    borderWidth: 1.102,
    borderColor: 'transparent',
  },
  selected: { borderColor: PALETTE.brandBright },
  expired: { opacity: 0.55 },
  name: {
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 17,
    textAlign: 'center',
  },
  badge: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 9,
    backgroundColor: 'rgba(160,71,255,0.1)',
  },
  subtitle: {
    color: PALETTE.brandBright,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
  },
  spinner: { position: 'absolute', top: 8, right: 10 },
});
