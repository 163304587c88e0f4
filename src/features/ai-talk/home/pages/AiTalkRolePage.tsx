/*
 * Draws one character's page in layers: the scene at the back, then a blur and a gradient, and the
 * words and buttons on top. The sizes of the scene and its cover are scaled from the design width
 * to the real one. A growing spacer pushes the words to the bottom of the page, and when they
 * don't fit, the whole page scrolls, scene included. The pager's offset fades the words as the
 * page moves away from the middle.
 */
import type { ChatAgent, ChatDialogueConversation, ChatRoleId } from '@orlavo/shared-types/chat';
import { memo, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CharacterScene } from '@/features/character-scenes/public/character-scene';
import { BlurTarget } from '@/platform/blur-target';
import { Gradient } from '@/platform/gradient';
import { ProgressiveBlurBackdrop } from '@/ui/look/ProgressiveBlurBackdrop';
import { RolePageContent } from './RolePageContent';
import { ROLE_PAGE_PALETTES } from './role-page-palettes';

// The header and the portraits lie over the upper part of each page.
const CONTROLS_HEIGHT = 171;
const BOTTOM_PADDING = 20;
// The width for which the measures of the scenes are given.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;
// On a short screen the scene rises by this share of what doesn't fit, so that the face stays above the words.
const SCENE_RISE: Record<ChatRoleId, number> = {
  orlavo: 0.65,
  tarot: 0,
  vedic: 0.1,
  zodiac: 0.3,
  bazi: 0.3,
};
const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

export interface AiTalkRolePageProps {
  roleId: ChatRoleId;
  /** Missing until the catalog has arrived. */
  agent?: ChatAgent;
  catalogLoading: boolean;
  /** Given when the catalog couldn't be loaded. */
  onRetryCatalog?: () => void;
  index: number;
  width: number;
  height: number;
  scrollX: Animated.Value;
  /** The scene may move. */
  active: boolean;
  selected: boolean;
  /**
   * When false, the scene is unmounted and the blur goes with it; the background, the gradients
   * and the words remain.
   */
  renderScene: boolean;
  interactive: boolean;
  isStarting: boolean;
  error: string | null;
  lastConversation?: ChatDialogueConversation;
  onStart: () => void;
  onResume: (conversationId: string) => void;
}

/**
 * With memo, a page whose props are unchanged skips the render. The offset is an animated value
 * that stays the same object, so scrolling alone doesn't render the pages.
 */
export const AiTalkRolePage = memo((props: AiTalkRolePageProps) => {
  const { roleId, index, width, height, scrollX, selected, renderScene } = props;
  // Without a ground colour of its own, the page fades into its background. Opacity digits are
  // appended to the ground and cover colours below, so both must be six-digit hex colours.
  const { background, ground = background, cover } = ROLE_PAGE_PALETTES[roleId];
  // Used twice: as padding under the words, and negated on the blur and the gradient, which
  // thereby reach through that padding to the lower edge of the page.
  const bottom = useSafeAreaInsets().bottom + BOTTOM_PADDING;
  // The least height of the spacer, which keeps the words clear of the controls even when the page
  // has to scroll.
  const top = useSafeAreaInsets().top + CONTROLS_HEIGHT;
  const scene = useRef<ViewInstance>(null);
  // Set by the scene itself. The blur waits for it, so there is something drawn to blur.
  const [isSceneReady, setSceneReady] = useState(false);
  // At 375 by 712 the design height of 812 exceeds the screen by 100, so the scene of 'orlavo'
  // rises by 65 and that of 'tarot' by 0. On a taller screen the difference is negative and is
  // held at 0.
  const rise = Math.max(0, (DESIGN_HEIGHT * width) / DESIGN_WIDTH - height) * SCENE_RISE[roleId];
  // Full opacity at the page's own offset, 0.55 a page away on either side and beyond. Half a page
  // away it is 0.775.
  const opacity = scrollX.interpolate({
    inputRange: [(index - 1) * width, index * width, (index + 1) * width],
    outputRange: [0.55, 1, 0.55],
    extrapolate: 'clamp',
  });

  // The other pages stay mounted beside the selected one, so they are hidden from screen readers.
  // It takes three props because the platforms each read a different one.
  return (
    <ScrollView
      aria-hidden={!selected}
      accessibilityElementsHidden={!selected}
      importantForAccessibility={selected ? 'auto' : 'no-hide-descendants'}
      bounces={false}
      overScrollMode="never"
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ width, height, backgroundColor: background }}
      contentContainerStyle={[styles.page, { minHeight: height, paddingBottom: bottom }]}
    >
      <View style={styles.scene}>
        <BlurTarget ref={scene} testID="talk-home-blur-target" style={StyleSheet.absoluteFill}>
          {renderScene && (
            <CharacterScene
              roleId={roleId}
              width={width}
              active={props.active}
              style={{ marginTop: -rise }}
              prewarm={false}
              onReadyChange={setSceneReady}
            />
          )}
          {cover && (
            <Gradient
              colors={[cover.color, `${cover.color}00`]}
              start={TOP}
              end={BOTTOM}
              style={[styles.cover, { height: (cover.height * width) / DESIGN_WIDTH }]}
            />
          )}
        </BlurTarget>
      </View>
      <View style={[styles.spacer, { height: top }]} />
      <Animated.View testID="talk-home-content" style={[styles.content, { opacity }]}>
        {renderScene && isSceneReady && (
          <ProgressiveBlurBackdrop
            testID="talk-home-backdrop"
            tint="default"
            blurTarget={scene}
            style={[styles.backdrop, { bottom: -bottom }]}
          />
        )}
        <Gradient
          colors={[`${ground}00`, `${ground}B3`, ground]}
          locations={[0, 0.4, 1]}
          start={TOP}
          end={BOTTOM}
          style={[styles.backdrop, { bottom: -bottom }]}
        />
        <RolePageContent {...props} />
      </Animated.View>
    </ScrollView>
  );
});

/**
 * The scene, the spacer and the backdrops take no touches, as they are only there to be seen or to
 * fill space.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  scene: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  cover: { position: 'absolute', top: 0, left: 0, right: 0 },
  spacer: { flexGrow: 1, pointerEvents: 'none' },
  content: { paddingHorizontal: 16, paddingTop: 28 },
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
