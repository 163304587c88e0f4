import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../press/Pressable';
import { ModalLayer } from './Portal';

interface DialogLayerProps {
  visible: boolean;
  // For the system's back key.
  onRequestClose: () => void;
  // A touch beside the card closes it too.
  closesBeside?: boolean;
  // What a screen reader calls the place beside the card. Without a name, it passes over it.
  besideLabel?: string;
  // At the card's sides.
  margin?: number;
  testID?: string;
  children: ReactNode;
}

/** Dims the window, and centres a card in it. */
export const DialogLayer = (props: DialogLayerProps) => {
  const { visible, onRequestClose, closesBeside, besideLabel, margin = 24, testID, children } = props;
  return (
    <ModalLayer visible={visible} onRequestClose={onRequestClose}>
      <View style={[styles.layer, { paddingHorizontal: margin }]} testID={testID}>
        {closesBeside && (
          <Pressable
            accessible={besideLabel !== undefined}
            accessibilityRole={besideLabel === undefined ? undefined : 'button'}
            accessibilityLabel={besideLabel}
            activeOpacity={1}
            onPress={onRequestClose}
            style={StyleSheet.absoluteFill}
          />
        )}
        {children}
      </View>
    </ModalLayer>
  );
};

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
