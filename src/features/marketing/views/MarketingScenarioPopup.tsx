/*
 * Draws the popup for items that have a scenario icon, as a stage of fixed size with its parts
 * placed by their distance from the top. Layers that come later in the markup paint over earlier
 * ones, so their order is the depth: rays, panel, sparkles, icon, card, close mark. The title gets
 * a special face, loaded on demand, if its letters allow it, and the body scrolls inside the card
 * so that the card keeps its height.
 */
import { Poppins_800ExtraBold_Italic } from '@expo-google-fonts/poppins/800ExtraBold_Italic';
import { type ReactNode, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import backPanel from '@/assets/toast-map/marketing-popup-back-panel.webp';
import { loadFont } from '@/platform/fonts';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { MarketingSceneIcon } from './MarketingSceneIcon';
import { PopupAction } from './PopupAction';
import { CloseMark, LightRays, Sparkles, Underline } from './popup-drawings';
import type { PopupProps } from './presentation';

/**
 * The font is loaded under this name and asked for by it in the title's style, so the two must
 * agree.
 */
const TITLE_FONT = 'MarketingPoppinsExtraBoldItalic';
// That face has no other letters.
const PLAIN_LATIN = /^[ -ÿ‐-…]*$/;

function useTitleFont(title: string) {
  const [isLoaded, setLoaded] = useState(false);
  // The pattern covers the whole title, so one letter outside its ranges is enough to refuse:
  // 'Olá…' passes, a title in Thai doesn't.
  const isWanted = PLAIN_LATIN.test(title);
  // A title that can't use the face doesn't load it. If loading fails, the error is dropped and
  // the title stays in the fallback face.
  useEffect(() => {
    if (isWanted)
      loadFont(TITLE_FONT, Poppins_800ExtraBold_Italic).then(
        () => setLoaded(true),
        () => {},
      );
  }, [isWanted]);
  // isLoaded stays true when the title changes, so the new title's letters have to be checked here
  // as well.
  return isLoaded && isWanted ? TITLE_FONT : FONT_FAMILY.poppinsBoldItalic;
}

/**
 * Spans its parent and centres its child. The rays are 532 wide in a frame of at most 375, so they
 * stick out evenly on both sides and the frame cuts them off. Inside the heading, top counts from
 * the heading and not from the frame.
 */
const Layer = ({ top, children }: { top: number; children: ReactNode }) => (
  <View style={[styles.layer, { top }]}>{children}</View>
);

export function MarketingScenarioPopup({
  visible,
  iconKey,
  ...popup
}: PopupProps & { visible: boolean; iconKey: string | null }) {
  // As in the card popup, disabled holds back the buttons but not a close request from the layer.
  const { title, body, dismissLabel, onDismiss, disabled = false } = popup;
  const fontFamily = useTitleFont(title);
  // The outer scroll view centres the frame in a tall window and lets it scroll in one lower than
  // its 516. The title is cut to one line on screen, while its accessibility label keeps the full
  // text. The underline comes before the title in the heading, so the letters lie over it.
  return (
    <ModalLayer visible={visible} onRequestClose={onDismiss}>
      <ScrollView bounces={false} style={styles.backdrop} contentContainerStyle={styles.centre}>
        <View style={styles.frame} testID="marketing-popup">
          <Layer top={0}>
            <LightRays />
          </Layer>
          <Layer top={145}>
            <Image aria-hidden source={backPanel} style={styles.panel} />
          </Layer>
          <Layer top={123}>
            <Sparkles />
          </Layer>
          <Layer top={124}>
            <MarketingSceneIcon iconKey={iconKey} size={80} />
          </Layer>
          <Layer top={220}>
            <View style={styles.shadow}>
              <Gradient
                colors={[PALETTE.white, '#E9F2FF', PALETTE.white]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={styles.card}
              >
                <View style={styles.heading}>
                  <Layer top={21}>
                    <Underline />
                  </Layer>
                  <Text
                    role="heading"
                    accessibilityLabel={title}
                    numberOfLines={1}
                    style={[styles.title, { fontFamily }]}
                  >
                    {title}
                  </Text>
                </View>
                <ScrollView
                  nestedScrollEnabled
                  tabIndex={0}
                  style={styles.bodyArea}
                  contentContainerStyle={styles.bodyContent}
                >
                  <Text weight="regular" style={styles.body}>
                    {body}
                  </Text>
                </ScrollView>
                <PopupAction {...popup} />
              </Gradient>
            </View>
          </Layer>
          <Layer top={429}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={dismissLabel}
              analytics="marketing.popup.dismiss"
              disabled={disabled}
              hitSlop={8}
              onPress={onDismiss}
            >
              <CloseMark />
            </Pressable>
          </Layer>
        </View>
      </ScrollView>
    </ModalLayer>
  );
}

/**
 * These sizes depend on each other and on the layer offsets. The card's 177 less its padding of 39
 * leaves 138; heading 36, body 46 with its margins and button 46 take 128, so about 10 remains to
 * be shared between the two gaps. The card ends at 220 + 177 = 397, which leaves 32 above the
 * close mark at 429. A taller part has to be made up for elsewhere.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(20, 11, 31, 0.2)' },
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { width: '100%', maxWidth: 375, height: 516, overflow: 'hidden' },
  layer: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  panel: { width: 221, height: 252 },
  shadow: { borderRadius: 30, boxShadow: '0 8px 24px rgba(75, 28, 156, 0.25)' },
  card: {
    width: 265,
    height: 177,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 23,
    justifyContent: 'space-between',
    borderRadius: 30,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: PALETTE.white,
  },
  heading: { height: 36, justifyContent: 'center' },
  title: { fontSize: 20, lineHeight: 32, letterSpacing: 0.6, textAlign: 'center', color: PALETTE.brandDeep },
  // Two lines, and what Khmer and Thai letters need around them.
  bodyArea: { height: 48, flexGrow: 0, marginTop: -4, marginBottom: 2 },
  bodyContent: { paddingVertical: 4 },
  body: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: PALETTE.inkSoft },
});
