import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { useWindowInsets } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { call } from '@/ui/pictures/glyphs/call';
import { contractOutline } from '@/ui/pictures/glyphs/contract-outline';
import { pauseOutline } from '@/ui/pictures/glyphs/pause-outline';
import { playOutline } from '@/ui/pictures/glyphs/play-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { type Callee, CalleePortrait } from './CalleePortrait';

const ANALYTICS = 'realtime-call.realtime_call_outgoing_waiting_modal';
const SHORT_SCREEN = 700;
/** The page below is blurred only once the layer has faded in, and on some phones never. */
const NIGHT = 'rgba(28, 12, 56, 0.95)';
const FROSTED = 'rgba(255, 255, 255, 0.16)';

interface WaitingModalProps {
  callee: Callee;
  title: string;
  subtitle: string;
  countdownLabel?: string;
  minimizeLabel: string;
  holdMusicToggleLabel: string;
  holdMusicTogglePausedLabel: string;
  isHoldMusicPaused: boolean;
  cancelLabel: string;
  onMinimize: () => void;
  onToggleHoldMusic: () => void;
  onCancel: () => void;
}

export function RealtimeCallOutgoingWaitingModal(props: WaitingModalProps) {
  const { callee, title, subtitle, countdownLabel, isHoldMusicPaused, onMinimize } = props;
  const { top, bottom } = useWindowInsets();
  const size = useWindowDimensions().height < SHORT_SCREEN ? 96 : 144;
  return (
    <ModalLayer visible onRequestClose={onMinimize}>
      <Blur intensity={60} tint="dark" style={StyleSheet.absoluteFill} />
      <View
        testID="realtime-call-waiting"
        style={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 40 }]}
      >
        <Pressable
          role="button"
          aria-label={props.minimizeLabel}
          analytics={`${ANALYTICS}.minimize`}
          onPress={onMinimize}
          style={styles.minimize}
        >
          <Glyph of={contractOutline} size={22} color={PALETTE.white} />
        </Pressable>
        <View style={styles.middle}>
          <View style={styles.frame}>
            <CalleePortrait callee={callee} size={size} />
          </View>
          <Text variant="title1" weight="semiBold" numberOfLines={2} style={[styles.text, styles.name]}>
            {callee?.displayName}
          </Text>
          <Text role="heading" variant="callout" weight="medium" style={styles.text}>
            {title}
          </Text>
          <Text variant="subhead" weight="regular" style={[styles.text, styles.soft]}>
            {subtitle}
          </Text>
          {countdownLabel ? (
            <Text role="timer" variant="subhead" weight="semiBold" style={styles.text}>
              {countdownLabel}
            </Text>
          ) : null}
          <Pressable
            role="button"
            analytics={`${ANALYTICS}.toggle_hold_music`}
            onPress={props.onToggleHoldMusic}
            style={styles.music}
          >
            <Glyph of={isHoldMusicPaused ? playOutline : pauseOutline} size={18} color={PALETTE.white} />
            <Text variant="footnote" weight="regular" style={styles.text}>
              {isHoldMusicPaused ? props.holdMusicTogglePausedLabel : props.holdMusicToggleLabel}
            </Text>
          </Pressable>
        </View>
        <Pressable
          role="button"
          analytics={`${ANALYTICS}.cancel_call`}
          onPress={props.onCancel}
          style={styles.cancel}
        >
          <View style={styles.hangUp}>
            <Glyph of={call} size={30} color={PALETTE.white} />
          </View>
          <Text variant="subhead" weight="regular" style={styles.text}>
            {props.cancelLabel}
          </Text>
        </Pressable>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, backgroundColor: NIGHT },
  minimize: { alignSelf: 'flex-start', padding: 11, borderRadius: 22, backgroundColor: FROSTED },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  frame: { marginBottom: 8, padding: 8, borderRadius: 80, backgroundColor: FROSTED },
  // Keeps its line until the name is there.
  name: { minHeight: 32 },
  text: { textAlign: 'center', color: PALETTE.white },
  soft: { color: PALETTE.brandTint },
  music: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    marginTop: 12,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: FROSTED,
  },
  cancel: { alignSelf: 'center', alignItems: 'center', gap: 8 },
  hangUp: {
    padding: 20,
    borderRadius: 35,
    backgroundColor: PALETTE.danger,
    transform: [{ rotate: '135deg' }],
  },
});
