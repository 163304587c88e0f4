/*
 * Shows a bottom sheet that either offers a replacement candidate to call or explains with a text
 * why there is none to confirm. The candidate card and its two buttons need both the candidate
 * state and a candidate; otherwise a single close button takes their place. The sheet holds no
 * state and reports each choice to the parent, which supplies the next state, error and submitting
 * flag.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useWindowInsets } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { call } from '@/ui/pictures/glyphs/call';
import { close } from '@/ui/pictures/glyphs/close';
import { Pressable } from '@/ui/press/Pressable';
import { Backdrop, DialogAlert, DialogText, DialogTitle } from '../dialog/dialog-parts';
import { PillButton } from '../dialog/PillButton';
import { type NewcomerReplacementCandidate, ReplacementCandidateCard } from './ReplacementCandidateCard';

/**
 * The values other than candidate are also the last part of their text's translation key, and each
 * value goes into the backdrop's test id. Renaming one means changing the translations with it.
 */
export type NewcomerReplacementState = 'candidate' | 'stale' | 'exhausted' | 'expired';

interface ReplacementModalProps {
  visible: boolean;
  state: NewcomerReplacementState;
  candidate?: NewcomerReplacementCandidate | null;
  /**
   * Null and an empty text both show no alert. An error stands above the candidate and leaves the
   * buttons in place.
   */
  errorMessage?: string | null;
  /**
   * Disables and fades the confirm button and is handed to the candidate card. The ways to close
   * the sheet keep working meanwhile.
   */
  isSubmitting: boolean;
  /**
   * Gets the id of the candidate on display, as onRefresh does, so the parent needn't look up
   * which one the user saw.
   */
  onConfirm: (candidateId: string) => void;
  onRefresh: (candidateId: string) => void;
  onClose: () => void;
}

export function NewcomerConsultationReplacementModal({
  visible,
  state,
  candidate,
  errorMessage,
  isSubmitting,
  onConfirm,
  onRefresh,
  onClose,
}: ReplacementModalProps) {
  const { t } = useTranslation('newcomerConsultation');
  // The bottom inset replaces the usual padding when it is larger: an inset of 34 gives 34, an
  // inset of 0 gives 16.
  const { bottom } = useWindowInsets();
  // The error uses a ternary because an empty string left by && would count as bare text outside a
  // Text. The cross stands after the ScrollView and outside it, so it stays in its corner, above
  // the content, while the rest scrolls.
  return (
    <ModalLayer visible={visible} onRequestClose={onClose}>
      <Backdrop blur={12} testID={`newcomer-replacement-${state}`}>
        <View style={styles.sheet}>
          <ScrollView contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}>
            <View style={styles.title}>
              <DialogTitle>{t('replacement.title')}</DialogTitle>
            </View>
            <DialogText>
              {t(`replacement.${state === 'candidate' ? 'recommendationBody' : state}`)}
            </DialogText>
            {errorMessage ? (
              <DialogAlert testID="newcomer-replacement-error">{errorMessage}</DialogAlert>
            ) : null}
            {state === 'candidate' && candidate ? (
              <>
                <ReplacementCandidateCard
                  candidate={candidate}
                  isSubmitting={isSubmitting}
                  onRefresh={() => onRefresh(candidate.id)}
                />
                <View style={styles.buttons}>
                  <PillButton
                    analytics="newcomer-consultation.replacement.confirm"
                    testID="newcomer-replacement-confirm"
                    icon={call}
                    label={t('replacement.confirm')}
                    disabled={isSubmitting}
                    disabledOpacity={0.5}
                    onPress={() => onConfirm(candidate.id)}
                  />
                  <PillButton
                    analytics="newcomer-consultation.replacement.maybe-later"
                    testID="newcomer-replacement-maybe-later"
                    look="plain"
                    label={t('replacement.maybeLater')}
                    onPress={onClose}
                  />
                </View>
              </>
            ) : (
              <PillButton
                analytics="newcomer-consultation.replacement.close-terminal"
                testID="newcomer-replacement-terminal-close"
                look="outlined"
                label={t('common.close')}
                onPress={onClose}
                style={styles.buttons}
              />
            )}
          </ScrollView>
          <Pressable
            role="button"
            aria-label={t('common.close')}
            analytics="newcomer-consultation.replacement.close"
            testID="newcomer-replacement-close"
            onPress={onClose}
            style={styles.close}
          >
            <Glyph of={close} size={22} color={PALETTE.inkMuted} />
          </Pressable>
        </View>
      </Backdrop>
    </ModalLayer>
  );
}

/**
 * The automatic top margin pushes the sheet to the bottom although Backdrop centres its children.
 * Inside, the same margin moves the buttons to the end of the content's minimum height, and once
 * the content is taller the gap of 14 is what remains. The title keeps 20 + 36 = 56 free on each
 * side, just clear of the cross, which reaches 10 + 44 = 54 in from the right edge.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxHeight: '96%',
    marginTop: 'auto',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: PALETTE.page,
  },
  content: { minHeight: 458, paddingTop: 24, paddingHorizontal: 20, gap: 14 },
  title: { paddingHorizontal: 36 },
  buttons: { marginTop: 'auto' },
  close: {
    position: 'absolute',
    top: 14,
    right: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
