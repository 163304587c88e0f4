/*
 * Shows banners as a paged strip that loops, moves on by itself and has a dot for each banner. The
 * outer component settles the width and remounts the inner one when banners or width change.
 * Inside, the settled scroll position becomes the resting index, and that index drives the dots,
 * the timer and the visibility reports. Page numbers count the copies at both ends, while indexes
 * count banners only.
 */
import type { HomeBanner } from '@orlavo/shared-types/home-banner';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useIsReadOut } from '@/platform/screen-reader';
import { useScrollSettled } from '@/ui/lists/use-scroll-settled';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';

const PAGE_MARGINS = 32;

interface HomeBannerCarouselProps {
  banners: HomeBanner[];
  bannerWidth?: number;
  bannerRadius?: number;
  indicatorGap?: number;
  indicatorMarginTop?: number;
  autoPlayEnabled?: boolean;
  autoScrollIntervalMs?: number;
  onBannerPress?(banner: HomeBanner): void;
  onBannerVisible?(banner: HomeBanner): void;
}

/** Other banners, or another width, start at the first one again. */
export const HomeBannerCarousel = memo(function HomeBannerCarousel(props: HomeBannerCarouselProps) {
  const screen = useWindowDimensions();
  // The fallback is the screen less its margins, held at 0 so that a very narrow window gives no
  // negative width.
  const { banners, bannerWidth = Math.max(0, screen.width - PAGE_MARGINS) } = props;
  if (banners.length === 0) return null;
  // Only the ids and their order count, so a refetched list with new titles keeps its place, while
  // an added or moved banner remounts the strip.
  const identity = banners.map(({ bannerId }) => bannerId).join('|');
  return <Pages key={`${bannerWidth} ${identity}`} {...props} width={bannerWidth} />;
});

function Pages({
  banners,
  width,
  bannerRadius = 24,
  indicatorGap = 6,
  indicatorMarginTop = 12,
  autoPlayEnabled = true,
  autoScrollIntervalMs = 4000,
  onBannerPress,
  onBannerVisible,
}: HomeBannerCarouselProps & { width: number }) {
  // Doubles as the switch for looping: 0 means a single banner, with no copies and no timer.
  // Otherwise banner 0 sits on page 1.
  const firstPage = banners.length > 1 ? 1 : 0;
  // A copy at either end lets the strip loop: resting on one, it jumps to the original.
  const pages = firstPage ? [...banners.slice(-1), ...banners, ...banners.slice(0, 1)] : banners;
  // Three banners A, B, C make the pages C A B C A. The copies are pages 0 and 4, the two that
  // divide by 4 without remainder.
  const isCopy = (page: number) => firstPage > 0 && page % (pages.length - 1) === 0;
  const strip = useRef<ScrollViewInstance>(null);
  // A ref rather than state, since a touch need not render anything and the running timer must
  // read the latest value.
  const isHeld = useRef(false);
  // Wrapped in an object so that every settling counts as a change, even on the same index. The
  // timer effect depends on it and so begins a full interval again.
  const [rest, setRest] = useState({ index: 0 });
  const jumpTo = (index: number) =>
    strip.current?.scrollTo({ x: (index + firstPage) * width, animated: false });

  const { scrollProps } = useScrollSettled(({ x }) => {
    // Without a width the division below would give NaN or infinity instead of a page.
    if (width === 0) return;
    const page = Math.round(x / width) - firstPage;
    // With three banners, the copy on page 0 gives -1 and becomes index 2, and the copy on page 4
    // gives 3 and becomes index 0. Adding the length first keeps the remainder from going
    // negative.
    const index = (page + banners.length) % banners.length;
    // The two differ only on a copy. The jump is not animated, so the swap for the identical
    // original does not show as movement.
    if (index !== page) jumpTo(index);
    setRest({ index });
  });

  // A banner that is being read out stays, and so it does for whoever wants less motion.
  const isReadOut = useIsReadOut();
  // The screen reader hook is called on its own line because behind the || it would be skipped
  // whenever reduced motion is on, and hooks must run in the same order on each render.
  const staysPut = useReducedMotion() || isReadOut;
  useEffect(() => {
    if (!autoPlayEnabled || staysPut || !firstPage || width === 0) return;
    // One page for the copy in front and one for the next banner make the 2. From the last of
    // three, index 2, this scrolls to page 4, the copy of the first. While a finger is down the
    // tick is skipped, not postponed.
    const advance = () => isHeld.current || strip.current?.scrollTo({ x: (rest.index + 2) * width });
    const timer = setInterval(advance, autoScrollIntervalMs);
    return () => clearInterval(timer);
  }, [autoPlayEnabled, staysPut, autoScrollIntervalMs, firstPage, width, rest]);

  // A list that was fetched anew shows the same banner, and reports none.
  const reportVisible = useEffectEvent(
    (index: number) => banners[index] && onBannerVisible?.(banners[index]),
  );
  // Runs when the resting index changes or when autoplay is switched on, so a carousel that comes
  // back into focus reports its banner again. With autoplay off nothing is reported.
  useEffect(() => {
    if (autoPlayEnabled) reportVisible(rest.index);
  }, [autoPlayEnabled, rest.index]);

  const hold = (isDown: boolean) => () => {
    isHeld.current = isDown;
  };
  return (
    <View
      testID="home-banner-carousel"
      onTouchStart={hold(true)}
      onTouchEnd={hold(false)}
      onTouchCancel={hold(false)}
    >
      <ScrollView
        {...scrollProps}
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => jumpTo(rest.index)}
        style={{ borderRadius: bannerRadius }}
      >
        {pages.map((banner, page) => {
          const { bannerId, title, coverImageUrl, jumpPath } = banner;
          // The page number belongs in the key because a copy has the same bannerId as its
          // original.
          const key = `home-banner-image-${bannerId}-${page}`;
          return (
            <Pressable
              key={key}
              testID={key}
              accessible={!isCopy(page)}
              analytics={{ name: 'home.banner.press', params: { bannerId } }}
              accessibilityRole={jumpPath ? 'button' : 'image'}
              accessibilityLabel={`Home banner ${title}`}
              disabled={!jumpPath}
              onPress={() => onBannerPress?.(banner)}
            >
              <RemotePicture fromAnyHost url={coverImageUrl} style={{ width, height: 100 }} />
            </Pressable>
          );
        })}
      </ScrollView>
      <View style={[styles.dots, { gap: indicatorGap, marginTop: indicatorMarginTop }]}>
        {banners.map(({ bannerId }, index) => (
          <View
            key={bannerId}
            accessibilityState={{ selected: index === rest.index }}
            style={[styles.dot, index === rest.index && styles.activeDot]}
            testID={`home-banner-indicator-${index}`}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: PALETTE.edge },
  activeDot: { width: 16, backgroundColor: PALETTE.brand },
});
