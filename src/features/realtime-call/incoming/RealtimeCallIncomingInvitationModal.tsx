/*
 * Draws the full-screen layer for an incoming call: who is calling, what kind of consultation it
 * is, how long is left to answer, and the accept, report and reject controls. It holds no call
 * state: presses go out through the callbacks and progress comes back as flags. The text sits in a
 * scroll view so that a small screen can still reach all of it, while the reject button lies
 * outside that view and keeps its place in the corner.
 */
import type { RealtimeCallInvitation } from '@orlavo/shared-types/realtime-call';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { newcomerConsultationAssets } from '@/features/newcomer-consultation/public/assets';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { useWindowInsets } from '@/platform/strip-below';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { informationCircleOutline } from '@/ui/pictures/glyphs/information-circle-outline';
import { timeOutline } from '@/ui/pictures/glyphs/time-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import {
  resolveFreeDurationMinutes,
  resolveResponseWindowMinutes,
  useInvitationCountdown,
} from './invitation-times';

/**
 * Common prefix of the analytics names of the three controls. Changing it renames all three
 * events.
 */
const ANALYTICS = 'realtime-call.realtime_call_invitation_coordinator';
/**
 * Smallest gap between the card and the screen edge. It is added to the window insets at the top
 * and bottom and used alone at the sides: with a top inset of 47, the top padding is 59.
 */
const MARGIN = 12;

interface IncomingInvitationModalProps {
  invitation: RealtimeCallInvitation;
  /**
   * Each of the three flags disables only its own control, so the others stay pressable while one
   * action runs.
   */
  isAccepting: boolean;
  isRejecting: boolean;
  isReporting: boolean;
  onAccept: () => void;
  /**
   * Wired to the corner button, which is labelled as a rejection: closing here turns the call down
   * and isn't a mere dismissal of the layer.
   */
  onClose: () => void;
  onReportAndBlock: () => void;
}

// The back key turns nobody away.
const stay = () => {};

/**
 * The layer has no visibility flag of its own. It shows for as long as it is mounted, so the
 * parent ends it by no longer rendering it.
 */
export function RealtimeCallIncomingInvitationModal({
  invitation,
  isAccepting,
  isRejecting,
  isReporting,
  onAccept,
  onClose,
  onReportAndBlock,
}: IncomingInvitationModalProps) {
  const { t } = useTranslation('realtimeCall');
  const { top, bottom } = useWindowInsets();
  // Whatever isn't the newcomer programme gets the standard texts and picture, an unknown or
  // absent programme included.
  const isNewcomer = invitation.consultationProgram === 'newcomer_benefit';
  // Becomes part of the translation keys: 'newcomer' leads to invitation.incoming.newcomerTitle,
  // newcomerServiceTitle and newcomerServiceBody. A new kind needs all three texts in each
  // language.
  const kind = isNewcomer ? 'newcomer' : 'standard';
  return (
    <ModalLayer visible onRequestClose={stay}>
      <Blur intensity={10} tint="dark" style={StyleSheet.absoluteFill} />
      <View style={[styles.dim, { paddingTop: top + MARGIN, paddingBottom: bottom + MARGIN }]}>
        <View style={styles.card} testID="realtime-call-incoming">
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.titleRow}>
              <View style={styles.accent} />
              <Text role="heading" variant="heading" weight="semiBold" numberOfLines={2} style={styles.title}>
                {t(`invitation.incoming.${kind}Title`)}
              </Text>
              <View style={styles.accent} />
            </View>
            <Caller invitation={invitation} isNewcomer={isNewcomer} />
            <View style={[styles.row, styles.service]}>
              <Image
                source={
                  newcomerConsultationAssets[isNewcomer ? 'incomingNewUserGift' : 'incomingStandardVoiceCall']
                }
                resizeMode="contain"
                style={styles.servicePicture}
              />
              <View style={styles.fill}>
                <Text variant="subhead" weight="semiBold" style={styles.brand}>
                  {t(`invitation.incoming.${kind}ServiceTitle`, {
                    minutes: String(resolveFreeDurationMinutes(invitation.freeDurationSeconds)),
                  })}
                </Text>
                <Text variant="footnote" weight="regular" style={styles.muted}>
                  {t(`invitation.incoming.${kind}ServiceBody`)}
                </Text>
              </View>
            </View>
            <TimeLeft invitation={invitation} />
            <GradientActionButton
              analytics={`${ANALYTICS}.accept_incoming_invitation`}
              label={t('invitation.incoming.answerCall')}
              loading={isAccepting}
              disabled={isAccepting}
              onPress={onAccept}
            />
            <View style={styles.notice}>
              <Glyph of={informationCircleOutline} size={16} color={PALETTE.inkMuted} />
              <Text variant="caption1" weight="regular" style={[styles.muted, styles.fill]}>
                {t('invitation.incoming.missedCallDisclaimer')}
              </Text>
            </View>
            <Pressable
              role="button"
              analytics={`${ANALYTICS}.report_incoming_invitation`}
              disabled={isReporting}
              onPress={onReportAndBlock}
              style={[styles.report, isReporting && styles.busy]}
            >
              <Text variant="footnote" weight="regular" style={[styles.muted, styles.underlined]}>
                {t('invitation.actions.reportAndBlock')}
              </Text>
            </Pressable>
          </ScrollView>
          <Pressable
            role="button"
            aria-label={t('invitation.actions.reject')}
            analytics={`${ANALYTICS}.reject_incoming_invitation`}
            disabled={isRejecting}
            onPress={onClose}
            style={[styles.close, isRejecting && styles.busy]}
          >
            <View style={styles.closeDisc}>
              <Glyph of={close} size={18} color={PALETTE.inkMuted} />
            </View>
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Shows the caller even when the profile is missing or incomplete. A missing profile or a blank
 * name falls back to callerUserId, and a missing avatar leaves the choice to the picture's
 * fallback.
 */
function Caller({
  invitation: { caller, callerUserId },
  isNewcomer,
}: {
  invitation: RealtimeCallInvitation;
  isNewcomer: boolean;
}) {
  // Trimmed so that an id made only of spaces counts as absent; the whole ID line is then left
  // out, with no bare "ID" label on screen.
  const displayId = caller?.userIdDisplay?.trim();
  return (
    <View style={styles.row}>
      <View>
        <RemotePicture url={caller?.avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
        {isNewcomer && (
          <Text variant="caption2" weight="semiBold" style={styles.badge}>
            NEW
          </Text>
        )}
      </View>
      <View style={styles.fill}>
        <Text variant="heading" weight="semiBold" numberOfLines={1} style={styles.ink}>
          {caller?.name.trim() || callerUserId}
        </Text>
        {displayId ? (
          <Text variant="footnote" weight="regular" style={styles.muted}>{`ID ${displayId}`}</Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Shows two different times. The sentence names the whole response window and stays the same,
 * while the number at the end counts down: for a window of three minutes the text keeps saying 3
 * as the countdown falls.
 */
function TimeLeft({ invitation: { createdAt, expiresAt } }: { invitation: RealtimeCallInvitation }) {
  const { t } = useTranslation('realtimeCall');
  // The countdown hook lives in this small component, so a tick renders this row again and not the
  // whole modal.
  const countdown = useInvitationCountdown(createdAt, expiresAt);
  return (
    <View style={styles.timer}>
      <Glyph of={timeOutline} size={18} color={PALETTE.brand} />
      <Text variant="footnote" weight="regular" style={[styles.ink, styles.fill]}>
        {t('invitation.incoming.responseWithin', {
          minutes: String(resolveResponseWindowMinutes(createdAt, expiresAt)),
        })}
      </Text>
      <Text role="timer" weight="semiBold" style={[styles.brand, styles.countdown]}>
        {countdown}
      </Text>
    </View>
  );
}

/**
 * Several sizes depend on each other. The close button adds up to a touch area of 44: an 18 glyph,
 * 6 of padding on both sides for the disc and 7 on both sides around it; the disc's radius of 15
 * is half its width of 30. The report button's margin of -10 takes back most of the content gap of
 * 14. Tabular digits and a minimum width keep the countdown from shifting as it ticks, and
 * flexShrink lets the card give way to a low screen, so its content scrolls.
 */
const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: MARGIN,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { width: '100%', maxWidth: 349, flexShrink: 1, borderRadius: 28, backgroundColor: PALETTE.white },
  content: { paddingTop: 44, paddingBottom: 6, paddingHorizontal: 20, gap: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: { flexShrink: 1, textAlign: 'center', color: PALETTE.brandDeep },
  accent: { width: 7, height: 7, backgroundColor: PALETTE.brandLight, transform: [{ rotate: '45deg' }] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    paddingHorizontal: 5,
    borderRadius: 8,
    overflow: 'hidden',
    color: PALETTE.white,
    backgroundColor: PALETTE.rose,
  },
  service: { padding: 12, borderRadius: 18, backgroundColor: PALETTE.brandTint },
  servicePicture: { width: 52, height: 52 },
  timer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  countdown: { minWidth: 42, textAlign: 'right', fontVariant: ['tabular-nums'] },
  notice: { flexDirection: 'row', gap: 6 },
  report: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: -10,
    paddingHorizontal: 12,
  },
  close: { position: 'absolute', top: 4, right: 4, padding: 7 },
  closeDisc: { padding: 6, borderRadius: 15, backgroundColor: PALETTE.page },
  busy: { opacity: 0.5 },
  underlined: { textDecorationLine: 'underline' },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  brand: { color: PALETTE.brandDeep },
});
