/*
 * Shows one person as an avatar, a name and optional extras, with room for controls at the end.
 * The person part is built once and then put into either a pressable or a plain view, so both look
 * the same.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { LiveUserLabel } from '../display-names';
import { Avatar } from '../images/Avatar';

interface PersonRowProps {
  userID: string | undefined;
  name: string | undefined;
  avatarURL: string | undefined;
  /**
   * Adds a second line with the ID below the name.
   */
  showsId?: boolean;
  /** A word about them. */
  badge?: string;
  /** Leads to them. */
  onPress?: () => void;
  /**
   * Is used only together with `onPress`; a row that leads nowhere reports nothing.
   */
  analytics?: AnalyticsId;
  /** What can be done about them. */
  children?: ReactNode;
}

/** Somebody in the list of a panel. */
export function PersonRow(props: PersonRowProps) {
  const { userID, name, avatarURL, showsId, badge, onPress, analytics, children } = props;
  const person = (
    <>
      <Avatar url={avatarURL} size={44} />
      <View style={styles.names}>
        <Text variant="subhead" weight="medium" numberOfLines={1} style={styles.name}>
          <LiveUserLabel userID={userID} name={name} />
        </Text>
        {showsId && (
          <Text variant="caption1" numberOfLines={1} style={styles.id}>
            {'ID: '}
            <LiveUserLabel userID={userID} idOnly />
          </Text>
        )}
      </View>
      {badge ? (
        <Text variant="caption2" weight="medium" style={styles.badge}>
          {badge}
        </Text>
      ) : null}
    </>
  );
  // The children stand beside the pressable and not inside it, so a button among them keeps its
  // own press and its own place for screen readers.
  return (
    <View style={styles.row}>
      {onPress ? (
        <Pressable accessibilityRole="button" analytics={analytics} onPress={onPress} style={styles.person}>
          {person}
        </Pressable>
      ) : (
        <View style={styles.person}>{person}</View>
      )}
      {children}
    </View>
  );
}

/**
 * The least width of 0 lets a long name be cut off instead of pushing the badge and controls out
 * of the row. The badge hides its overflow so that its background follows the rounded corners.
 */
const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 10 },
  person: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, minWidth: 0 },
  name: { color: DARK_SHEET.text },
  id: { color: DARK_SHEET.soft },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 9,
    backgroundColor: DARK_SHEET.chosen,
    color: DARK_SHEET.accent,
  },
});
