/*
 * Lays out a scrolling page in one of two forms. The embedded form is a bare ScrollView that
 * ignores header, showTabs and testID. The full form adds the background, the side insets and a
 * header that floats over the content. There the scroll offset passes through
 * syncHeaderMaskIntensity into the only state, which sets the strength of the mask behind the
 * header.
 */
import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LETS_SWIPES_PASS } from '@/platform/swipe';
import { AppBackground } from '@/ui/look/AppBackground';
import { HeaderGradientMask } from '@/ui/look/HeaderGradientMask';

/**
 * The scroll offset at which the header mask reaches its full intensity of 1; an offset of 40
 * gives 0.5.
 */
export const ZODIAC_HEADER_SCROLL_FADE_DISTANCE = 80;
/**
 * The embedded form takes this same amount back with a negative margin, so the two must stay equal
 * to the host screen's padding.
 */
export const PAGE_PADDING = 16;
const HEADER_BAND = 48;
const TABS_BAND = 36;
const CONTENT_GAP = 20;

interface ZodiacScrollLayoutProps {
  children?: ReactNode;
  header?: ReactNode;
  /**
   * This only reserves height for the tabs; the header itself has to draw them.
   */
  showTabs?: boolean;
  // Inside a screen that has a background, a header and a side padding of its own.
  embedded?: boolean;
  testID?: string;
}

export const ZodiacScrollLayout = ({ embedded = false, ...props }: ZodiacScrollLayoutProps) =>
  embedded ? (
    <ScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      style={[styles.embedded, LETS_SWIPES_PASS]}
      testID="zodiac-page"
    >
      {props.children}
    </ScrollView>
  ) : (
    <FullLayout {...props} />
  );

function FullLayout({ children, header, showTabs = true, testID }: ZodiacScrollLayoutProps) {
  const { top, left, right } = useSafeAreaInsets();
  const [intensity, setIntensity] = useState(0);
  // With a top inset of 47 and tabs, the header is 47 + 48 + 36 = 131 high and the content starts
  // at 151. Without tabs these are 95 and 115.
  const headerHeight = top + HEADER_BAND + (showTabs ? TABS_BAND : 0);

  function syncHeaderMaskIntensity({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // The offset turns negative when iOS bounces at the top and goes far beyond 80 on a long page,
    // so the share is held between 0 and 1.
    const share = Math.min(1, Math.max(0, nativeEvent.contentOffset.y / ZODIAC_HEADER_SCROLL_FADE_DISTANCE));
    // Steps below 0.01, less than a point of scrolling, are dropped to save renders. Past the fade
    // distance the share no longer changes, so scrolling there causes none.
    if (Math.abs(share - intensity) >= 0.01) setIntensity(share);
  }

  return (
    <AppBackground>
      <View style={[styles.page, { marginLeft: left, marginRight: right }]}>
        {header && (
          <View style={[styles.header, { height: headerHeight, paddingTop: top }]} testID={testID}>
            <HeaderGradientMask intensity={intensity} style={StyleSheet.absoluteFill} />
            {header}
          </View>
        )}
        <ScrollView
          contentContainerStyle={[styles.content, { paddingTop: headerHeight + CONTENT_GAP }]}
          onScroll={syncHeaderMaskIntensity}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      </View>
    </AppBackground>
  );
}

/**
 * The top padding of 8 holds for the embedded form only, as the full form replaces it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // It reaches over the screen's padding, or it would cut off the tab strips that do.
  embedded: { marginHorizontal: -PAGE_PADDING },
  content: { flexGrow: 1, paddingTop: 8, paddingHorizontal: PAGE_PADDING, paddingBottom: 40 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, paddingHorizontal: PAGE_PADDING },
});
