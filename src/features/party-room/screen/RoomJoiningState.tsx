/*
 * Draws the room's outline from plain blocks: a header, the host, nine seats, three chat lines and
 * a bottom bar. Nothing is loaded here, and the sizes are fixed numbers. The chat area takes
 * whatever height is left, which keeps the bar at the lower end of the outline.
 */
import { StyleSheet, View } from 'react-native';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Bone, Skeleton } from '@/ui/states/Skeleton';

/**
 * The merged style has to stand after the spread. Before it, a caller's own style, such as the
 * flex of the input, would replace the translucent fill instead of being added to it.
 */
const Shape = (props: React.ComponentProps<typeof Bone>) => (
  <Bone {...props} style={[styles.shape, props.style]} />
);

const Disc = ({ size }: { size: number }) => <Shape width={size} height={size} />;

interface RoomJoiningStateProps {
  /**
   * Tightens the margins around the host and the seats and the gap between the seat rows; the
   * blocks keep their sizes.
   */
  isCompact: boolean;
}

/** The room's outline while it is being entered. */
export const RoomJoiningState = ({ isCompact }: RoomJoiningStateProps) => (
  <Skeleton style={styles.room} testID="party-room-joining">
    <View style={[styles.row, styles.header]}>
      <View style={[styles.row, styles.owner]}>
        <Disc size={30} />
        <View style={styles.names}>
          <Shape width={82} height={12} />
          <Shape width={44} height={8} />
        </View>
      </View>
      <View style={styles.row}>
        <Shape width={52} height={26} />
        <View style={styles.close} />
      </View>
    </View>
    <View style={[styles.host, isCompact && styles.compactHost]}>
      <Disc size={62} />
      <Shape width={84} height={14} />
    </View>
    <View style={[styles.seats, isCompact && styles.compactSeats]}>
      {Array.from({ length: 9 }, (_, seat) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <View key={seat} style={styles.seat}>
          <Disc size={46} />
          <Shape width={44} />
        </View>
      ))}
    </View>
    <View style={styles.chat}>
      {[168, 124, 168].map((width, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <View key={row} style={styles.row}>
          <Disc size={24} />
          <Shape width={width} height={24} />
        </View>
      ))}
    </View>
    <View style={[styles.row, styles.bar]}>
      <Shape height={34} style={styles.input} />
      <Disc size={34} />
      <Disc size={34} />
    </View>
  </Skeleton>
);

/**
 * Three seats fit a row: 3 × 31.2% is 93.6%, and the remaining 6.4% becomes two gaps of 3.2%. A
 * fourth would need 124.8% and wraps, so nine seats make three full rows.
 */
const styles = StyleSheet.create({
  room: { flex: 1 },
  shape: { backgroundColor: 'rgba(255, 255, 255, 0.22)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  header: { justifyContent: 'space-between', paddingHorizontal: 12 },
  owner: { height: 38, paddingHorizontal: 4, borderRadius: 19, backgroundColor: ROOM_COLORS.glass },
  close: { width: 26 },
  names: { gap: 5, paddingRight: 10 },
  host: { alignItems: 'center', gap: 8, marginTop: 34 },
  compactHost: { marginTop: 14 },
  seats: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 18,
    marginTop: 30,
    paddingHorizontal: 16,
  },
  compactSeats: { rowGap: 4, marginTop: 12 },
  seat: { width: '31.2%', height: 69, alignItems: 'center', gap: 8 },
  chat: { flex: 1, justifyContent: 'flex-end', gap: 8, overflow: 'hidden', paddingHorizontal: 12 },
  bar: { height: 62, gap: 14, paddingHorizontal: 12 },
  input: { flex: 1 },
});
