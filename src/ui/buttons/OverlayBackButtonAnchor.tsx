/*
 * Draws a back button above a page without taking room in its layout: the anchor is positioned
 * absolutely, so the page's content starts where it would without it. The props pass through to
 * BackButton, except testID, which names the anchor itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton, type BackButtonProps } from './BackButton';

interface OverlayBackButtonAnchorProps {
  onBackPress?: BackButtonProps['onPress'];
  accessibilityLabel?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  testID?: string;
}

/** Keeps a back button in the corner of a page that fills the whole screen. */
export function OverlayBackButtonAnchor({
  onBackPress,
  accessibilityLabel,
  buttonStyle,
  iconColor,
  testID,
}: OverlayBackButtonAnchorProps) {
  // The button sits 8 below the top inset, so an inset of 47 puts it at 55.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.anchor, { top: top + 8 }]} testID={testID}>
      <BackButton
        analytics="common.overlay_back_button_anchor.back"
        accessibilityLabel={accessibilityLabel}
        onPress={onBackPress}
        iconColor={iconColor}
        style={buttonStyle}
      />
    </View>
  );
}

/**
 * With box-none the anchor takes no touches itself; only the button inside it does.
 */
const styles = StyleSheet.create({
  anchor: { position: 'absolute', left: 16, zIndex: 10, pointerEvents: 'box-none' },
});
