/*
 * Lays out a page in two layers: a sky picture that stays put at the top, and a scroll view in
 * front of it. The scroll view holds the caller's top section and, under it, a rounded sheet with
 * the caller's cards. The sky fades through a gradient to an opaque pale color at its lower edge.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { profileImages } from '@/ui/pictures/images/profile-images';

interface ProfilePageShellProps {
  topSection: ReactNode;
  children: ReactNode;
  /**
   * Space under the last card, inside the sheet; the safe area at the bottom is added outside the
   * scroll view.
   */
  contentBottomInset?: number;
}

// A sheet of cards that scrolls over a night sky.
export function ProfilePageShell({ topSection, children, contentBottomInset = 40 }: ProfilePageShellProps) {
  // The top inset isn't applied here, so the sky reaches the upper edge and topSection has to keep
  // clear of the status bar itself.
  const { left, right, bottom } = useSafeAreaInsets();
  return (
    <AppBackground>
      <View style={[styles.fill, { paddingLeft: left, paddingRight: right, paddingBottom: bottom }]}>
        <View style={styles.sky}>
          <Image source={profileImages.top} resizeMode="cover" style={styles.skyPicture} />
          <Gradient
            colors={[
              'rgba(118, 74, 207, 0.1)',
              'rgba(118, 74, 207, 0.26)',
              'rgba(118, 74, 207, 0.5)',
              '#E8EEFF',
            ]}
            locations={[0, 0.36, 0.72, 1]}
            {...DOWNWARDS}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false}>
          <View style={styles.top}>{topSection}</View>
          <View style={styles.body}>
            <Image
              source={profileImages.masterCenterBodyBg}
              resizeMode="stretch"
              style={styles.bodyPicture}
            />
            <View style={[styles.sheet, { paddingBottom: contentBottomInset }]}>{children}</View>
          </View>
        </ScrollView>
      </View>
    </AppBackground>
  );
}

/**
 * The sky is 236 high and clips its 280-high picture, so the lowest 44 are cut off instead of the
 * picture being squeezed. The sheet alone gives the body its height, at least 867 even with few
 * cards; the body's picture is absolutely placed and stretches to match. The top section's zIndex
 * keeps it in front where it overlaps the body.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  sky: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 236,
    overflow: 'hidden',
    backgroundColor: '#764ACF',
  },
  skyPicture: { width: '100%', height: 280 },
  top: { zIndex: 1 },
  body: {
    marginTop: 25,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    overflow: 'hidden',
    // Until the picture is there, and where it can't be fetched.
    backgroundColor: PALETTE.page,
  },
  bodyPicture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  sheet: { minHeight: 867, gap: 16, paddingHorizontal: 16, paddingTop: 20 },
});
