import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserProfilePickerPanel } from '@/features/user-profile/public/pair-picker';
import { subscribeBackKey } from '@/platform/back-key';
import { AppBackground } from '@/ui/look/AppBackground';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import type { ScreenController } from './create-screen-controller';
import type { ScreenState } from './screen-state';

interface PairPickerOverlayProps {
  picker: NonNullable<ScreenState['picker']>;
  controller: ScreenController;
  isInView: boolean;
}

export function PairPickerOverlay({ picker, controller, isInView }: PairPickerOverlayProps) {
  useEdgeBackGestureLock(isInView);
  useEffect(() => {
    if (!isInView) return;
    return subscribeBackKey(() => {
      controller.closePicker();
      return true;
    });
  }, [controller, isInView]);

  return (
    <View style={styles.overlay}>
      <AppBackground>
        <UserProfilePickerPanel
          {...picker}
          setSelectedIds={controller.pick}
          onClose={controller.closePicker}
          onConfirm={controller.confirmPair}
        />
      </AppBackground>
    </View>
  );
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, zIndex: 3 } });
