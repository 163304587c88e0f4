/*
 * Lays out a form screen with scrolling fields and an optional footer that stays below them. The
 * footer reports its height after layout, layOutFormFooter turns that and the bottom inset into
 * paddings and offsets, and the lifted view and the scroll view both use the result. They share
 * the covered height, one as it is and the other negated, so the two must change together.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type KeyboardAwareScrollViewProps,
  KeyboardLiftedScrollView,
  KeyboardLiftedView,
} from '@/platform/keyboard';
import { PALETTE } from '../look/colors';
import { FADE_HEIGHT, FadeAbove } from '../look/FadeAbove';
import { Text } from '../text/Text';
import { layOutFormFooter } from './form-footer';

/**
 * Room kept between the focused field and the footer when the keyboard is open.
 */
const FIELD_TO_FOOTER = 32;

interface FormScreenProps {
  children: ReactNode;
  // Stays at the lower edge, above the keyboard.
  bottomContent?: ReactNode;
  /**
   * Once given, even as 0, this replaces the inset and margin below the footer, and no part of it
   * goes behind the keyboard.
   */
  bottomPadding?: number;
  /**
   * Never less than FADE_HEIGHT in effect, so the last field can scroll out from under the fade
   * above the footer.
   */
  scrollBottomPadding?: number;
  horizontalPadding?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Overrides the scroll defaults set here, but its style is merged with the screen's own.
   */
  scrollViewProps?: KeyboardAwareScrollViewProps;
}

export function FormScreen({
  children,
  bottomContent,
  bottomPadding,
  scrollBottomPadding = 120,
  horizontalPadding = 20,
  contentContainerStyle,
  scrollViewProps,
}: FormScreenProps) {
  const { bottom: bottomInset } = useSafeAreaInsets();
  // Stays 0 until the footer's first layout; the lift is then 0 as well, and the offset is just
  // FIELD_TO_FOOTER.
  const [height, setHeight] = useState(0);
  const hasFooter = Boolean(bottomContent);
  // With a height of 80, an inset of 34 and no bottomPadding, covered is 34 and lift 46, so a
  // focused field keeps 46 + 32 = 78 above the keyboard.
  const footer = layOutFormFooter({ hasFooter, height, bottomInset, bottomPadding });

  return (
    <KeyboardLiftedView coveredHeight={footer.covered} style={styles.body} testID="form-screen-body">
      <View style={styles.clip} testID="form-screen-scroll-clip">
        <KeyboardLiftedScrollView
          bottomOffset={footer.lift + FIELD_TO_FOOTER}
          extraKeyboardSpace={-footer.covered}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          {...scrollViewProps}
          style={[styles.scroll, scrollViewProps?.style]}
          contentContainerStyle={[
            {
              paddingHorizontal: horizontalPadding,
              paddingBottom: Math.max(scrollBottomPadding, FADE_HEIGHT),
            },
            contentContainerStyle,
          ]}
        >
          {children}
        </KeyboardLiftedScrollView>
      </View>
      {hasFooter && (
        <View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            styles.footer,
            { paddingHorizontal: horizontalPadding, paddingBottom: footer.paddingBottom },
          ]}
          testID="form-screen-footer"
        >
          <FadeAbove />
          {bottomContent}
        </View>
      )}
    </KeyboardLiftedView>
  );
}

export const FormSection = ({ children, gap = 12 }: { children: ReactNode; gap?: number }) => (
  <View style={{ gap }}>{children}</View>
);

export const FormFieldLabel = ({ label }: { label: string }) => <Text style={styles.label}>{label}</Text>;

const styles = StyleSheet.create({
  body: { flex: 1 },
  clip: { flex: 1, overflow: 'hidden' },
  scroll: { flex: 1 },
  footer: { paddingTop: 16 },
  label: { marginBottom: 4, color: PALETTE.inkMuted, fontSize: 14, lineHeight: 20 },
});
