/*
 * Draws a small round badge with a microphone, crossed by colour and icon between on and off.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';

/**
 * Renamed with capitals, since JSX takes a lower-case tag for a built-in element.
 */
const { microphone: Microphone, microphoneSlash: MicrophoneSlash } = partyRoomIcons;

/** Whether the microphone of the person on a seat is on. */
export function MicrophoneBadge({ muted }: { muted: boolean }) {
  const Icon = muted ? MicrophoneSlash : Microphone;
  return (
    <View style={[styles.badge, muted && styles.muted]} testID={muted ? 'microphone-off' : 'microphone-on'}>
      <Icon width={10} height={10} color={PALETTE.white} />
    </View>
  );
}

/**
 * The badge hangs 1 over the lower right corner of its parent, so that parent must have the
 * avatar's size.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -1,
    bottom: -1,
    width: 15,
    height: 15,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.brandVivid,
  },
  muted: { backgroundColor: PALETTE.greyDark },
});
