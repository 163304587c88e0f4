/*
 * Draws the first entry of the stored tray as a card over the page, with a count of those behind
 * it. The list lives in the key-value store, and the state here is only a copy: a tap or a
 * dismissal changes the store, and the listeners then read it again. A timer that starts anew with
 * each new first entry empties the whole tray.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { whileAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { keyValueStore } from '../../key-value-store';
import { SecondTapShield, withoutSecondTap } from '../../modal/second-tap';
import { clearTray, listTray, removeFromTray, TRAY_KEY, tap, trayChanges } from './tray';

const SHOWN_MS = 6000;

/**
 * Shows the newest notification, and once it is tapped or put away, the one before. Left alone, they go by
 * themselves: they lie over the page, and the app lists them.
 */
export function SystemTray() {
  const [[entry, ...others], setEntries] = useState(listTray);

  useEffect(() => {
    const show = () => setEntries(listTray());
    // Both sources lead to the same fresh read, so being told twice of one change does no harm.
    // Changes to other keys are ignored.
    const ends = [trayChanges.add(show), keyValueStore.subscribe((key) => key === TRAY_KEY && show())];
    // One may have come since the render.
    show();
    return () => {
      for (const end of ends) end();
    };
  }, []);

  // The effect below depends on the identifier because each read parses new objects: with the
  // entry itself, any change to the tray would restart the time.
  const newest = entry?.identifier;
  useEffect(() => {
    // All entries go together, 6000 ms after the newest came. If that one is dismissed, the next
    // becomes the newest and gets a full 6000 ms.
    if (newest) return whileAppActive(() => systemClock.at(systemClock.now() + SHOWN_MS, clearTray));
  }, [newest]);

  if (!entry) return null;
  return (
    <View role="status" style={styles.card} testID="system-tray">
      <Pressable
        role="button"
        onPress={withoutSecondTap(() => tap(entry))}
        style={styles.words}
        testID="system-tray-open"
      >
        <Text style={styles.app}>{others.length > 0 ? `ORLAVO · +${others.length}` : 'ORLAVO'}</Text>
        <Text numberOfLines={1} style={styles.title}>
          {entry.title}
        </Text>
        <Text numberOfLines={2} style={styles.body}>
          {entry.body}
        </Text>
      </Pressable>
      <Pressable
        role="button"
        aria-label="Dismiss"
        onPress={withoutSecondTap(() => removeFromTray(entry.identifier))}
        style={styles.dismiss}
        testID="system-tray-dismiss"
      >
        <Text style={styles.cross}>×</Text>
      </Pressable>
      {/* For the next notification. */}
      <SecondTapShield />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 8,
    left: 8,
    right: 8,
    zIndex: 9000,
    flexDirection: 'row',
    borderRadius: 22,
    backgroundColor: '#2B2930',
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.3)',
  },
  words: { flex: 1, gap: 2, paddingVertical: 12, paddingLeft: 18 },
  app: { color: '#D0BCFF', fontSize: 11, letterSpacing: 0.6 },
  title: { color: '#FFFFFF', fontSize: 15, fontWeight: '600' },
  body: { color: '#CAC4D0', fontSize: 14 },
  dismiss: { width: 48, alignItems: 'center', justifyContent: 'center' },
  cross: { color: '#CAC4D0', fontSize: 22 },
});
