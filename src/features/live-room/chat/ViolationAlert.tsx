/*
 * Shows one content warning to the host as a dialog with four labelled lines and a button. It
 * keeps no state of its own: the parent decides which alert is shown and for how long.
 */
import type { LiveRoomViolationAlert } from '@orlavo/shared-types/live-streaming';
import { ScrollView, StyleSheet } from 'react-native';
import { formatOrderDate } from '@/core/time/format-order-date';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { DialogLayer } from '@/ui/overlays/DialogLayer';
import { Text } from '@/ui/text/Text';

interface ViolationAlertProps {
  alert: LiveRoomViolationAlert;
  /**
   * Called by the button as well as by the layer's own request to close. The dialog is always
   * visible while mounted, so the parent has to remove it or pass the next alert.
   */
  onDismiss: () => void;
}

export function ViolationAlert({ alert: { content }, onDismiss }: ViolationAlertProps) {
  const { t } = useTranslation('tencentLive');
  // Selects just the locale, so the date is formatted anew when the language changes and other
  // changes in the store cause no render.
  const locale = useLocaleStore((state) => state.locale);
  // The labels also serve as React keys below, so the four translations must differ from one
  // another.
  const lines = [
    [t('violation.type'), content.violationType],
    [t('violation.time'), formatOrderDate(content.violationTime, locale)],
    [t('violation.content'), content.violationContent],
    [t('violation.suggestion'), content.handleSuggestion],
  ];
  return (
    <DialogLayer visible onRequestClose={onDismiss}>
      <GlassModalSurface onDark style={styles.card} testID="live-violation-alert">
        <Text variant="heading" weight="semiBold" accessibilityRole="header" style={styles.title}>
          {t('violation.title')}
        </Text>
        <ScrollView style={styles.body} contentContainerStyle={styles.lines}>
          {lines.map(([label, value]) => (
            <Text key={label} variant="subhead" style={styles.line}>
              {`${label}: ${value}`}
            </Text>
          ))}
        </ScrollView>
        <GradientActionButton
          analytics="live.host.violation_alert.acknowledge"
          label={t('violation.acknowledge')}
          onPress={onDismiss}
        />
      </GlassModalSurface>
    </DialogLayer>
  );
}

/**
 * The body doesn't grow, so a short warning makes a small card, and a long one scrolls once the
 * card reaches 80% of the height. The body's margin of -4 and the padding of 4 inside it cancel
 * out, which leaves the gap of 16 to the eye.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxHeight: '80%',
    gap: 16,
    padding: 20,
    borderRadius: 24,
  },
  title: { color: DARK_SHEET.text },
  // Whatever scrolls is cut off at its edge, and Khmer letters reach below their line.
  body: { flexGrow: 0, marginVertical: -4 },
  lines: { gap: 8, paddingVertical: 4 },
  line: { color: DARK_SHEET.soft },
});
