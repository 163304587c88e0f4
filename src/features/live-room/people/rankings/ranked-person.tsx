/*
 * Draws a person on a board: a press target, a value with the board's icon, and the row that joins
 * both. The podium reuses the first two in its own layout; the panel uses the row for the list and
 * for the viewer's own line. `kind` travels along because it picks the icon and goes into the
 * analytics.
 */
import type { LiveRoomRankingItem, LiveRoomRankingSelf } from '@orlavo/shared-types/live-streaming';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/features/live-kit/images/Avatar';
import { PALETTE } from '@/ui/look/colors';
import { roomTextStyles } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BOARD_LOOKS } from './board-look';
import type { RankingKind } from './rankings.service';
import { useRankingTexts } from './use-ranking-texts';

type RankedPerson = LiveRoomRankingItem | LiveRoomRankingSelf;

export interface PersonPress {
  kind: RankingKind;
  /**
   * Left out, nobody can be opened.
   */
  onSelect?: (person: RankedPerson) => void;
}

interface PersonControlProps extends PersonPress {
  person: RankedPerson;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Only those whom the live SDK knows can be opened. */
export function PersonControl({ person, kind, onSelect, style, children }: PersonControlProps) {
  // Both are needed: a handler to call and a providerUserId that is not empty. Otherwise the same
  // Pressable stays in place, disabled and without the button role, so the layout is equal either
  // way.
  const canOpen = Boolean(onSelect && person.providerUserId);
  return (
    <Pressable
      accessibilityRole={canOpen ? 'button' : undefined}
      analytics={{ name: 'live.rankings.profile', params: { userId: person.userId, kind } }}
      disabled={!canOpen}
      onPress={() => onSelect?.(person)}
      style={style}
    >
      {children}
    </Pressable>
  );
}

interface RankingValueProps {
  kind: RankingKind;
  value: number;
  style?: StyleProp<TextStyle>;
}

/**
 * A long value may shrink to 0.7 of its size before it is cut off. The icon's `size` stands after
 * the spread, so 12 holds whatever the look contains.
 */
export function RankingValue({ kind, value, style }: RankingValueProps) {
  const { formatValue } = useRankingTexts();
  return (
    <View style={styles.value}>
      <Glyph {...BOARD_LOOKS[kind].icon} size={12} />
      <Text
        variant="footnote"
        weight="medium"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.number, style]}
      >
        {formatValue(value)}
      </Text>
    </View>
  );
}

interface RankingRowProps extends PersonPress {
  person: RankedPerson;
  style?: StyleProp<ViewStyle>;
}

/**
 * A person without a rank gets '--'. The caller's style comes last and overrides the base row: the
 * panel raises minHeight from 45 to 63 this way, while the own line passes no style.
 */
export const RankingRow = ({ person, style, ...press }: RankingRowProps) => (
  <PersonControl {...press} person={person} style={[styles.row, style]}>
    <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.rank}>
      {String(person.rank ?? '--')}
    </Text>
    <Avatar url={person.avatarUrl} size={45} />
    <Text variant="callout" weight="medium" numberOfLines={1} style={styles.name}>
      {person.displayName}
    </Text>
    <View style={styles.share}>
      <RankingValue kind={press.kind} value={person.value} />
    </View>
  </PersonControl>
);

/**
 * `share` caps the value at 40% of the row and `name` takes what is left, so a long number cannot
 * crowd out the name.
 */
const styles = StyleSheet.create({
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  number: { ...roomTextStyles.plain, flexShrink: 1 },
  row: { minHeight: 45, flexDirection: 'row', alignItems: 'center', gap: 10 },
  rank: { minWidth: 28, color: PALETTE.white, textAlign: 'center' },
  name: { flex: 1, color: PALETTE.white },
  share: { maxWidth: '40%' },
});
