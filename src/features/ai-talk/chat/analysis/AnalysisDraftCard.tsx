import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';
import type { AnalysisDraft } from './use-analysis-draft';

export function AnalysisDraftCard({ draft }: { draft: AnalysisDraft }) {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.card} testID="dialogue-analysis-draft">
      <View>
        <Text numberOfLines={1} style={styles.mode}>
          {draft.choice.modeLabel}
        </Text>
        <Text numberOfLines={1} style={styles.profiles}>
          {draft.choice.profileLabel}
        </Text>
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <OrlavoButton
            analytics="chat.dialogue.close_analysis_draft"
            onPress={draft.cancel}
            textStyle={styles.label}
            variant="outline"
          >
            {t('talk.cancel')}
          </OrlavoButton>
        </View>
        <View style={styles.mainButton}>
          <OrlavoButton
            analytics="chat.dialogue.confirm_new_analysis"
            disabled={draft.isBlocked}
            onPress={draft.confirm}
            textStyle={styles.label}
            variant="primary"
          >
            {t('dialogue.confirmAnalysis')}
          </OrlavoButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    padding: 14,
    gap: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  mode: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 16, lineHeight: 24 },
  profiles: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
  label: { fontSize: 14 },
  // One above the other where a small phone can't hold both labels.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { flexGrow: 2 },
  mainButton: { flexGrow: 4 },
});
