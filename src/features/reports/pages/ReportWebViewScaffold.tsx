import { useIsFocused } from 'expo-router';
import type { ReactNode } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { InsetPageHeader } from '@/ui/page/headers';
import type { AnalyticsId } from '@/ui/press/Pressable';

const FRAME_COLOR = '#080101';
const BACKDROP_OPACITY = { inputRange: [0, 120], outputRange: [0, 0.3], extrapolate: 'clamp' as const };

interface ReportWebViewScaffoldProps {
  title: string;
  onBackPress: () => void;
  /** Of the back button. */
  accessibilityLabel: string;
  backButtonAnalytics?: AnalyticsId;
  headerRightSlot?: ReactNode;
  /** How far the page is scrolled. */
  headerScrollY?: Animated.Value;
  headerTestID?: string;
  contentTestID?: string;
  /** Lies over the page, and positions itself. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The dark frame of a report's page, which runs on under the header. */
export function ReportWebViewScaffold({
  headerRightSlot,
  headerScrollY,
  headerTestID,
  contentTestID,
  footer,
  children,
  ...header
}: ReportWebViewScaffoldProps) {
  const isFocused = useIsFocused();
  const opacity = headerScrollY?.interpolate(BACKDROP_OPACITY) ?? 0;
  return (
    <View style={styles.frame}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={styles.content} testID={contentTestID}>
        {children}
      </View>
      <View style={styles.header} testID={headerTestID}>
        <Animated.View style={[styles.backdrop, { opacity }]} testID="report-header-background" />
        <InsetPageHeader {...header} onDark titleNumberOfLines={2} rightSlot={headerRightSlot} />
      </View>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: FRAME_COLOR },
  content: { flex: 1, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: PALETTE.black, pointerEvents: 'none' },
});
