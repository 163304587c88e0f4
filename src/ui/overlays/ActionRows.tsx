/*
 * Draws the choices of an action sheet as a rounded group of pressable rows. ActionRows supplies
 * the group and ActionRow one button in it, with colours taken from the sheet's palette rather
 * than from props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSheetColors } from '../look/sheet-colors';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

/** What an action sheet offers. Its Cancel stands apart from the rest. */
export const ActionRows = ({ isApart, children }: { isApart?: boolean; children: ReactNode }) => (
  <View style={[styles.group, isApart && styles.apart]}>{children}</View>
);

export interface ActionRowProps {
  label: string;
  analytics: AnalyticsId;
  /**
   * Changes the label's colour and nothing about the press.
   */
  destructive?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function ActionRow({ label, analytics, destructive, disabled, onPress }: ActionRowProps) {
  const { text, danger, raised } = useSheetColors();
  return (
    <Pressable
      accessibilityRole="button"
      analytics={analytics}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, { backgroundColor: raised }]}
    >
      <Text
        variant="callout"
        weight="medium"
        style={[styles.label, { color: destructive ? danger : text }, disabled && styles.disabled]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The gap of 1 lets what lies behind show as a line between rows. The clipping gives the first and
 * last row the group's round corners, as the rows have none themselves.
 */
const styles = StyleSheet.create({
  group: { gap: 1, borderRadius: 18, overflow: 'hidden' },
  apart: { marginTop: 10 },
  row: { minHeight: 54, padding: 12, justifyContent: 'center' },
  label: { textAlign: 'center' },
  disabled: { opacity: 0.45 },
});
