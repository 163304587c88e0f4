/*
 * Draws the pieces of the invitation history list: the content of a row, the gap between rows, and
 * the status or retry line of a branch. The separator and the two branch lines indent themselves
 * through indentAt, while the row content has no indent and takes whatever its container gives it.
 * Labels arrive as ready strings, but the date is formatted here from invitedAt and locale.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { formatInvitationTime } from '../server/invitation-dates';

const INDENT = 20;
const DEEPEST_INDENT = 4;

/**
 * Depth 3 gives 60, depth 4 gives 80, and depth 7 still gives 80, so a deep branch keeps room for
 * its text.
 */
export const indentAt = (depth: number) => ({ marginLeft: INDENT * Math.min(depth, DEEPEST_INDENT) });

interface RowContentProps {
  displayName: string;
  invitedAt: string;
  locale: string;
  expanded: boolean;
  /**
   * When false, the arrow is left out but its 20-wide slot stays, so the words keep the same width
   * as in rows that have one.
   */
  showDisclosure: boolean;
}

/**
 * The props are strings and booleans, so memo's shallow comparison is enough to skip a row whose
 * values are unchanged. An object or an inline callback as a new prop would defeat it.
 */
export const InvitationHistoryRowContent = memo(
  ({ displayName, invitedAt, locale, expanded, showDisclosure }: RowContentProps) => (
    <View style={styles.row} testID="invitation-row">
      <View style={styles.icon}>
        <profileIcons.invitationHistory width={18} height={15} color={PALETTE.brand} />
      </View>
      <View style={styles.words}>
        <Text weight="medium" numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text variant="caption2" weight="regular" style={styles.date}>
          {formatInvitationTime(invitedAt, locale)}
        </Text>
      </View>
      <View style={[styles.icon, expanded && styles.turned]}>
        {showDisclosure && <profileIcons.invitationArrow width={20} color={PALETTE.brand} />}
      </View>
    </View>
  ),
);

export const InvitationHistorySeparator = ({ depth = 0 }: { depth?: number }) => (
  <View style={[styles.gap, indentAt(depth)]}>
    <View style={styles.rule} />
  </View>
);

interface LineProps {
  depth: number;
  label: string;
}

export const BranchStatus = ({ depth, label }: LineProps) => (
  <View style={[styles.line, indentAt(depth)]}>
    <Text role="status" variant="footnote" weight="regular" style={styles.date}>
      {label}
    </Text>
  </View>
);

/**
 * The line is at least 30 high and hitSlop adds 8 below it, so a tap just under the text still
 * counts.
 */
export const BranchRetry = ({ depth, label, onPress }: LineProps & { onPress(): void }) => (
  <Pressable
    analytics="profile.invitation_history.retry_branch"
    accessibilityRole="button"
    hitSlop={{ bottom: 8 }}
    onPress={onPress}
    style={[styles.line, indentAt(depth)]}
  >
    <Text variant="footnote" weight="medium" style={styles.action}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: 21, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  // Deep in the tree on a narrow phone, the date goes under the name.
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 72, fontSize: 14, lineHeight: 21, color: PALETTE.ink },
  date: { color: PALETTE.inkMuted },
  gap: { height: 16, justifyContent: 'center' },
  rule: { height: 1, backgroundColor: 'rgba(75, 28, 156, 0.1)' },
  line: { minHeight: 30, alignItems: 'center', justifyContent: 'center' },
  action: { color: PALETTE.brand, textAlign: 'center' },
});
