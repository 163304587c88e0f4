/*
 * Lays out the day's luck: two items on either side of a centre column with the score, the figure
 * and the birth chart button. The component keeps no state of its own; the score, payload, help
 * flag and callbacks come from the caller. From focus, app activity, scroll position and loading
 * it derives one motion flag that all four items share. The row is also the blur target for the
 * score help, which is drawn beside it rather than inside it.
 */
import { useIsFocused } from 'expo-router';
import { type RefObject, useRef, useSyncExternalStore } from 'react';
import {
  type GestureResponderEvent,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { useAppActive } from '@/core/foreground';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { BlurTarget } from '@/platform/blur-target';
import { selectTabRocketVisible, subscribeTabScrollTop } from '@/store/tab-scroll-top';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { FortunePayload } from '../../fortune/fortune-payload';
import {
  getLuckyScoreImage,
  newHomeAssets,
  luckyQuestionIcon as QuestionIcon,
  luckyScoreHelpSurface as Surface,
} from '../../pictures';
import { Stage, useIsNarrow } from '../Stage';
import { LuckyItem } from './LuckyItem';
import { LuckyScore } from './LuckyScore';

interface LuckyTodayHeroProps {
  score: number | null;
  payload?: FortunePayload;
  helpOpen: boolean;
  /**
   * When false, the help button still reports its presses and its expanded state, but the bubble
   * is not drawn here. A caller can then place the exported LuckyScoreTooltip elsewhere.
   */
  inlineScoreHelp?: boolean;
  onHelpToggle(): void;
  onBirthChart(): void;
  isLoading: boolean;
  error?: unknown;
  onRetry(): void;
}

/**
 * Stops the touch start from reaching handlers on the views above, so that a parent which reacts
 * to touches does not also react to one on the help button or the bubble.
 */
const keepTouch = (event: GestureResponderEvent) => event.stopPropagation();

/**
 * The callbacks are gathered into "on" and called through arrows, so the press event is not passed
 * on to them.
 */
export function LuckyTodayHero({
  score,
  payload,
  helpOpen,
  inlineScoreHelp = true,
  isLoading,
  error,
  ...on
}: LuckyTodayHeroProps) {
  const { t } = useTranslation('home');
  const [isFocused, isActive] = [useIsFocused(), useAppActive()];
  // The snapshot is the index alone, not the object around it. React compares snapshots by
  // identity, so a scroll update that leaves the index unchanged causes no render here.
  const isPassed = useSyncExternalStore(subscribeTabScrollTop, () => selectTabRocketVisible().index);
  // The items float only while the screen is focused, the app is active and the index is falsy. A
  // first load without a payload holds them still, but a reload with the old payload in place does
  // not. After a failed load they move too, since loading is over.
  const motionEnabled = isFocused && isActive && !isPassed && (Boolean(payload) || !isLoading);
  const isNarrow = useIsNarrow();
  // Set by BlurTarget and read by the bubble, which must stay outside the row so that it does not
  // blur itself.
  const row = useRef<ViewInstance>(null);
  return (
    <View style={styles.hero}>
      <BlurTarget ref={row} style={styles.row}>
        <View style={styles.column}>
          <LuckyItem kind="food" value={payload?.luckyFoods} motionEnabled={motionEnabled} />
          <LuckyItem kind="number" value={payload?.luckyNumber} motionEnabled={motionEnabled} />
        </View>
        <View style={[styles.centre, isNarrow && styles.narrowCentre]}>
          <View>
            <LuckyScore score={score} />
            <Pressable
              analytics="new_home.lucky.score_help"
              accessibilityRole="button"
              accessibilityLabel={t('newHome.lucky.scoreHelp')}
              aria-expanded={helpOpen}
              hitSlop={10}
              onTouchStart={keepTouch}
              onPress={() => on.onHelpToggle()}
              style={styles.help}
            >
              <QuestionIcon width={18} />
            </Pressable>
          </View>
          <newHomeAssets.scoreUnderline style={styles.underline} />
          <Stage figure={getLuckyScoreImage(score)} />
          <Pressable
            analytics="new_home.lucky.birth_chart"
            accessibilityRole="button"
            hitSlop={6}
            onPress={() => on.onBirthChart()}
            style={styles.pill}
          >
            <Text variant="footnote" weight="semiBold" style={styles.action}>
              {t('newHome.lucky.birthChart')}
            </Text>
          </Pressable>
        </View>
        <View style={styles.column}>
          <LuckyItem kind="jewelry" value={payload?.luckyAccessory} motionEnabled={motionEnabled} />
          <LuckyItem kind="color" value={payload?.luckyColor} motionEnabled={motionEnabled} />
        </View>
      </BlurTarget>
      {Boolean(error) && (
        <Pressable
          analytics="new_home.lucky.retry"
          accessibilityRole="button"
          onPress={() => on.onRetry()}
          style={styles.retry}
        >
          <Text variant="footnote" weight="semiBold" style={styles.action}>
            {t('newHome.lucky.retry')}
          </Text>
        </Pressable>
      )}
      {helpOpen && inlineScoreHelp && <LuckyScoreTooltip blurTarget={row} />}
    </View>
  );
}

/**
 * The style is applied after the bubble's own, so a caller can override its position.
 */
interface LuckyScoreTooltipProps {
  blurTarget: RefObject<ViewInstance | null>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stacks three layers: the blur, a drawn surface and the text. The surface is cut in three so that
 * its top and bottom keep their shape while the middle stretches to the height of the translated
 * text. The blur reduction shrinks as pixel density grows: 4 / 30, about 0.133, at a ratio of 2,
 * and 4 / 45, about 0.089, at 3.
 */
export function LuckyScoreTooltip({ blurTarget, style }: LuckyScoreTooltipProps) {
  const { t } = useTranslation('home');
  return (
    <View onTouchStart={keepTouch} style={[styles.bubble, style]}>
      <Blur
        blurTarget={blurTarget}
        intensity={1}
        blurReductionFactor={4 / (15 * PixelRatio.get())}
        style={styles.frost}
      />
      <View style={styles.surface}>
        <Surface.top width="100%" />
        <View style={styles.stretch}>
          <Surface.middle width="100%" height="100%" style={StyleSheet.absoluteFill} />
        </View>
        <Surface.bottom width="100%" />
      </View>
      <Text aria-live="polite" variant="caption1" weight="regular" style={styles.explanation}>
        {t('newHome.lucky.scoreExplanation')}
      </Text>
    </View>
  );
}

/**
 * The side columns sit above the centre, so long values that spill out of them are not covered by
 * it. The bubble is centred by starting at 50% and moving back 115, half of its 230 width; change
 * the two together. Its surface reaches past the bubble on every side, which leaves the text box
 * itself unaffected because the surface is absolute.
 */
const styles = StyleSheet.create({
  hero: { zIndex: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 176 },
  column: { zIndex: 1, flex: 1, gap: 14 },
  centre: { zIndex: 0, width: 169, alignItems: 'center' },
  narrowCentre: { width: 136 },
  help: { position: 'absolute', top: 2, right: -26, padding: 3 },
  underline: { marginTop: -6 },
  pill: {
    minWidth: 100,
    maxWidth: 150,
    minHeight: 34,
    marginTop: 0,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: PALETTE.brand,
    backgroundColor: PALETTE.white,
  },
  action: { color: PALETTE.brand, textAlign: 'center' },
  retry: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  bubble: {
    position: 'absolute',
    zIndex: 2,
    top: 53,
    left: '50%',
    marginLeft: -115,
    width: 230,
    maxWidth: '100%',
    padding: 12,
    paddingTop: 18,
  },
  frost: {
    ...StyleSheet.absoluteFill,
    top: 5.4805,
    borderRadius: 16.6667,
    overflow: 'hidden',
    pointerEvents: 'none',
    boxShadow: '0px 8px 24px rgba(75, 28, 156, 0.22)',
  },
  surface: { position: 'absolute', top: -20, right: -30, bottom: -40, left: -30, pointerEvents: 'none' },
  stretch: { flex: 1 },
  explanation: { color: PALETTE.inkSoft, lineHeight: 19 },
});
