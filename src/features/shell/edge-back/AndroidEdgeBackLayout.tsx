import type { NativeStackNavigationOptions } from 'expo-router';
import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { PanResponder, type PanResponderGestureState, StyleSheet, View } from 'react-native';
import { isPageUnderWindow } from '@/platform/modal';
import { toFrameX } from '@/platform/phone-frame';
import { isEdgeBackGestureDisabled } from '@/ui/page/edge-back-gesture';
import { isBackSwipe, isEdgeSwipe } from './edge-swipe';

interface EdgeBackLayoutProps {
  navigation: { isFocused(): boolean; canGoBack(): boolean; goBack(): void };
  options: NativeStackNavigationOptions;
  route: { name: string };
  children: ReactNode;
}

// Turns a swipe from the left edge into a step back, as the system does where it has such a gesture.
export function AndroidEdgeBackLayout(props: EdgeBackLayoutProps) {
  const latest = useRef(props);
  latest.current = props;
  const [responder] = useState(() => createEdgeBackResponder(() => latest.current));

  return (
    <View {...responder.panHandlers} style={styles.screen} testID="android-edge-back-layout">
      {props.children}
    </View>
  );
}

export const renderAndroidEdgeBackLayout = (props: EdgeBackLayoutProps): ReactElement => (
  <AndroidEdgeBackLayout {...props} />
);

function createEdgeBackResponder(getProps: () => EdgeBackLayoutProps) {
  let startX = Number.NaN;
  const toSwipe = ({ dx, dy, numberActiveTouches }: PanResponderGestureState) => ({
    startX,
    dx,
    dy,
    numberActiveTouches,
  });

  function mayReturn() {
    const { navigation, options, route } = getProps();
    return (
      !isPageUnderWindow() &&
      options.gestureEnabled !== false &&
      !isEdgeBackGestureDisabled(route.name) &&
      navigation.isFocused() &&
      navigation.canGoBack()
    );
  }

  return PanResponder.create({
    // What lies under the edge still gets the touch.
    onStartShouldSetPanResponderCapture({ nativeEvent }) {
      startX = toFrameX(nativeEvent.pageX);
      return false;
    },
    onMoveShouldSetPanResponderCapture: (_event, gesture) => isEdgeSwipe(toSwipe(gesture)) && mayReturn(),
    onPanResponderRelease(_event, gesture) {
      if (isBackSwipe(toSwipe(gesture)) && mayReturn()) getProps().navigation.goBack();
    },
    onPanResponderTerminationRequest: () => true,
  });
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
