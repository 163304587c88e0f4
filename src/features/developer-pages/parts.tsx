/*
 * Holds the plain building blocks the developer pages are put together from: a scrolling page with
 * a header, cards, lines of facts, buttons and an error line. They keep no state; what they show
 * and what a press does come in through props. One style sheet at the end serves them all.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * With taps "handled", a button takes the first press while the keyboard is open; otherwise that
 * press would only close the keyboard.
 */
export const DeveloperPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <AppBackground>
    <InsetPageHeader title={title} accessibilityLabel="Back" onBackPress={() => goBackOr('/')} />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  </AppBackground>
);

interface CardProps {
  title: string;
  caption?: string;
  /** Behind the title. */
  aside?: ReactNode;
  children: ReactNode;
  testID?: string;
}

/**
 * The title takes up the free width, which pushes the aside to the far edge of the row.
 */
export const Card = ({ title, caption, aside, children, testID }: CardProps) => (
  <View style={styles.card} testID={testID}>
    <View style={styles.row}>
      <Text accessibilityRole="header" variant="callout" weight="semiBold" style={styles.grow}>
        {title}
      </Text>
      {aside}
    </View>
    {caption && (
      <Text variant="footnote" style={styles.soft}>
        {caption}
      </Text>
    )}
    {children}
  </View>
);

/**
 * Only null and undefined become a dash. A value of 0 is still shown, which matters for numeric
 * states such as the connection state. The value is selectable, so it can be copied.
 */
export const Fact = ({ label, value }: { label: string; value: ReactNode }) => (
  <View style={styles.row}>
    <Text variant="footnote" style={styles.soft}>
      {label}
    </Text>
    <Text selectable variant="footnote" style={styles.value}>
      {value ?? '-'}
    </Text>
  </View>
);

interface ActionProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  selected?: boolean;
  testID?: string;
}

/**
 * Both flags go to the screen reader as well as to the style. The disabled style comes last and
 * only sets opacity, so a button that is selected and disabled stays green but faded.
 */
export const Action = ({ label, onPress, disabled = false, selected = false, testID }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ disabled, selected }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.action, selected && styles.selected, disabled && styles.disabled]}
    testID={testID}
  >
    <Text variant="footnote" weight="medium" style={styles.actionLabel}>
      {label}
    </Text>
  </Pressable>
);

export const Actions = ({ children }: { children: ReactNode }) => (
  <View style={styles.actions}>{children}</View>
);

/**
 * Null and an empty string draw nothing, so a page can pass its message field without checking it
 * first.
 */
export const ErrorLine = ({ children }: { children: ReactNode }) =>
  children ? (
    <Text selectable variant="footnote" style={styles.error}>
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingBottom: 48 },
  card: { gap: 10, padding: 16, borderRadius: 18, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  grow: { flex: 1, color: PALETTE.ink },
  soft: { color: PALETTE.inkMuted },
  value: { flexShrink: 1, color: PALETTE.ink, textAlign: 'right' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  action: {
    minHeight: 40,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: PALETTE.charcoal,
  },
  selected: { backgroundColor: '#0B7A45' },
  disabled: { opacity: 0.48 },
  actionLabel: { color: PALETTE.white },
  error: { color: PALETTE.danger },
});
