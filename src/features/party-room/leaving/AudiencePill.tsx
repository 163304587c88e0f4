/*
 * Draws a small rounded pill with an icon and the count it is given, in plain digits without
 * grouping or shortening: 12345 stays 12345.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Text } from '@/ui/text/Text';

const { userCount: UserCount } = partyRoomIcons;

export const AudiencePill = ({ count }: { count: number }) => (
  <View style={styles.pill}>
    <UserCount width={12} height={12} color={PALETTE.white} />
    <Text variant="caption1" weight="medium" style={[roomTextStyles.plain, styles.count]}>
      {String(count)}
    </Text>
  </View>
);

/**
 * The radius of 10 is half the minimum height of 20, which makes the ends half circles.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 7,
    borderRadius: 10,
    backgroundColor: ROOM_COLORS.deepGlass,
  },
  count: { lineHeight: 16 },
});
