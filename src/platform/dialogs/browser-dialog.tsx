/*
 * Keeps requested dialogs in a queue outside React and draws the first of them as a layer over the
 * page. Showing one appends to the queue, closing one drops the head, and both tell the listeners,
 * through which the mounted host picks up the next. A button, a tap on the backdrop and the back
 * key end in the same closing step, the last two only if the dialog is dismissable. While no host
 * is mounted, requests wait in the queue.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { createListeners } from '@/core/listeners';
import { subscribeBackKey } from '../back-key';
import { touchesNoted, useRestWhenGone } from '../modal/second-tap';
import type { DialogButton, DialogRequest } from './types';

let queue: readonly DialogRequest[] = [];
const listeners = createListeners();

function publish(next: readonly DialogRequest[]) {
  queue = next;
  listeners.tell();
}

/**
 * React keys the buttons by their text, so the texts within one request must differ.
 */
export function showDialog(request: DialogRequest): void {
  publish([...queue, request]);
}

/**
 * The dialog leaves the queue before its button's handler runs, so a handler that throws can't
 * keep it open. Without a button it just closes.
 */
function closeTop(button?: DialogButton) {
  publish(queue.slice(1));
  button?.onPress?.();
}

// Stands in for the system's dialogs in the browser: one at a time, in the order they were asked for.
export function SystemDialogHost() {
  // The head stays the same object while others queue up behind it, so a new request doesn't
  // redraw the open dialog.
  const dialog = useSyncExternalStore(listeners.add, () => queue[0]);
  useRestWhenGone(dialog);

  useEffect(() => {
    if (!dialog) return;
    return subscribeBackKey(() => {
      // The listener returns true either way, also when the dialog stays open.
      if (dialog.dismissable) closeTop();
      return true;
    });
  }, [dialog]);

  if (!dialog) return null;
  return (
    <View
      {...touchesNoted}
      style={styles.layer}
      role="alertdialog"
      aria-label={dialog.title}
      aria-modal
      testID="system-dialog"
    >
      <Pressable
        accessible={false}
        style={styles.backdrop}
        onPress={dialog.dismissable ? () => closeTop() : undefined}
      />
      <View style={styles.card}>
        <Text style={styles.title}>{dialog.title}</Text>
        {dialog.message ? <Text style={styles.message}>{dialog.message}</Text> : null}
        <View style={styles.buttons}>
          {dialog.buttons.map((button, index) => (
            <Pressable
              key={button.text}
              role="button"
              testID={`system-dialog.button-${index}`}
              onPress={() => closeTop(button)}
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            >
              <Text style={[styles.buttonText, button.style === 'destructive' && styles.destructive]}>
                {button.text}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10000,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(43, 12, 85, 0.42)' },
  card: { width: '100%', maxWidth: 320, borderRadius: 24, backgroundColor: '#FFFFFF', padding: 24, gap: 10 },
  title: { fontFamily: 'Poppins_600SemiBold', fontSize: 18, lineHeight: 26, color: '#2B0C55' },
  message: { fontFamily: 'Poppins_400Regular', fontSize: 15, lineHeight: 23, color: '#5B4B73' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 10 },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: '#F3ECFF',
  },
  pressed: { opacity: 0.7 },
  buttonText: { fontFamily: 'Poppins_600SemiBold', fontSize: 15, color: '#7B2BE0' },
  destructive: { color: '#BA1A1A' },
});
