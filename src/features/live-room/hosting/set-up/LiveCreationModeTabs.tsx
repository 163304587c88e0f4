/*
 * Shows the media modes on offer as tabs, with an optional error message below them. The chosen
 * mode is the caller's, so pressing a tab moves the underline only once a new `value` comes back.
 */
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { inertProps } from '@/platform/inert';
import { PALETTE } from '@/ui/look/colors';
import { CurvedUnderlineTabs } from '@/ui/page/CurvedUnderlineTabs';
import { Text } from '@/ui/text/Text';

interface LiveCreationModeTabsProps {
  /**
   * Tabs appear in this order, and a mode that is not listed gets none.
   */
  modes: readonly LiveRoomMediaMode[];
  value: LiveRoomMediaMode;
  disabled: boolean;
  /**
   * Already translated; null shows no message.
   */
  error: string | null;
  onChange: (mode: LiveRoomMediaMode) => void;
}

export function LiveCreationModeTabs({ modes, value, disabled, error, onChange }: LiveCreationModeTabsProps) {
  const { t } = useTranslation('party');
  // Needs an entry for each mode, since the tabs look their label up by it.
  const labels = { video: t('liveRoomCreate.tabs.live'), voice: t('liveRoomCreate.tabs.chat') };
  // Only the inner view is dimmed and made inert. The error stands outside it and stays fully
  // visible while the tabs are disabled.
  return (
    <View style={styles.tabs}>
      <View style={disabled && styles.disabled} {...inertProps(disabled)}>
        <CurvedUnderlineTabs
          activeValue={value}
          analytics="live_streaming.create.select_mode"
          inactiveIndicator="none"
          items={modes.map((mode) => ({
            value: mode,
            label: labels[mode],
            testID: `live-creation-mode-${mode}`,
          }))}
          onValueChange={onChange}
          underlineColor={PALETTE.white}
          activeTextStyle={styles.active}
          inactiveTextStyle={styles.inactive}
        />
      </View>
      {error && (
        <Text role="alert" variant="footnote" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

/**
 * Both tab styles share this shadow, which sets the white text off from whatever picture lies
 * behind.
 */
const SHADE = {
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
};

const styles = StyleSheet.create({
  tabs: { alignItems: 'center', gap: 8 },
  disabled: { opacity: 0.5 },
  active: { ...SHADE, fontSize: 18, lineHeight: 24, fontWeight: '700', color: PALETTE.white },
  inactive: { ...SHADE, color: 'rgba(255, 255, 255, 0.85)' },
  error: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
    color: PALETTE.white,
    textAlign: 'center',
  },
});
