/*
 * Draws the queue's current toast, but in one container at a time. Each active container registers
 * as a host and gets an ID; the queue names the host whose turn it is, and the others render
 * nothing. Unmounting, or turning inactive, gives the place back to the next host.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { Text } from '@/ui/Text';
import { toastQueue } from './toast-queue';

interface CustomToastContainerProps {
  active?: boolean;
  priority?: number;
}

/** A place where the toasts of live rooms are drawn, as long as no other of a higher priority is there. */
export function CustomToastContainer({ active = true, priority = 0 }: CustomToastContainerProps) {
  // getShown gives the same object until the queue notifies, as useSyncExternalStore requires; a
  // new one per call would render without end.
  const { current, hostID } = useSyncExternalStore(toastQueue.subscribe, toastQueue.getShown);
  const [ownID, setOwnID] = useState<number | null>(null);

  useEffect(() => {
    if (!active) return;
    const id = toastQueue.registerHost(priority);
    setOwnID(id);
    // Also runs when the priority changes, and the container then registers under a new ID.
    return () => toastQueue.unregisterHost(id);
  }, [active, priority]);

  // An ID left over from an inactive time matches no host, as the queue doesn't hand out a number
  // twice.
  if (!current || ownID === null || ownID !== hostID) return null;
  return (
    <View style={styles.layer}>
      <View role="alert" style={styles.box} testID="live-toast">
        <Text variant="footnote" weight="medium" style={styles.message}>
          {current.message}
        </Text>
      </View>
    </View>
  );
}

/** That of a sheet or dialog, while it is open. */
export const ToastsOverModal = ({ active }: { active: boolean }) => (
  <CustomToastContainer active={active} priority={10} />
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {
    maxWidth: '80%',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.16)',
    backgroundColor: 'rgba(17, 17, 17, 0.94)',
  },
  message: { color: PALETTE.white, textAlign: 'center' },
});
