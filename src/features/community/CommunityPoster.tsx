/*
 * Shows a community's poster with its QR code, and the save and share buttons beneath it.
 * Positions and sizes on the poster are given for a 375 wide frame and multiplied by one scale
 * taken from the window's width. The card and the QR picture each report when they are displayed,
 * and the buttons stay disabled until both have appeared. Pressing one passes its action to
 * usePosterActions, whose running value then disables both buttons and changes the label of the
 * one at work.
 */
import type { CommunityDisplay, CommunityRegion } from '@orlavo/shared-types/community';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { Picture } from '@/platform/picture';
import { usePageHeight } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { downloadOutline } from '@/ui/pictures/glyphs/download-outline';
import { shareSocialOutline } from '@/ui/pictures/glyphs/share-social-outline';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { usePosterActions } from './use-poster-actions';

// The poster is drawn for a window of this width, and scales with it.
const FRAME_WIDTH = 375;
/**
 * Counted in the frame's units, like CARD, LABEL_TOP and QR, and multiplied by scale before use.
 * In a window 750 wide the scale is 2 and the poster 1198 high.
 */
const POSTER_HEIGHT = 599;
const CARD = { width: 314, height: 547 };
const LABEL_TOP = 322;
/**
 * The code reaches from 366 to 490, which keeps it below the label and inside the card's 547.
 */
const QR = { top: 366, size: 124 };
/**
 * Compared with the real window width, not a scaled one: 359 is compact, 360 isn't.
 */
const COMPACT_BELOW = 360;
// The poster ends in black, and the page goes on from there.
export const NIGHT = [PALETTE.black, '#2B0C55'];
// So far the hint may stand in that black, and most phones then show it whole.
const HINT_RISE = 44;
// The way back, the buttons and the hint.
const AROUND_POSTER = 190;

/**
 * action and busy double as the last part of the translation keys, so renaming one means renaming
 * its text as well. `as const` keeps them as literal types.
 */
const BUTTONS = [
  {
    action: 'save',
    busy: 'saving',
    analytics: 'profile.community.save_image',
    glyph: downloadOutline,
    color: PALETTE.charcoal,
  },
  {
    action: 'share',
    busy: 'sharing',
    analytics: 'profile.community.share',
    glyph: shareSocialOutline,
    color: PALETTE.brand,
  },
] as const;

export function CommunityPoster({ item, region }: { item: CommunityDisplay; region: CommunityRegion }) {
  const { t } = useTranslation('profile');
  const { width } = useWindowDimensions();
  const height = usePageHeight();
  const { top, bottom } = useSafeAreaInsets();
  const { posterRef, running, run } = usePosterActions(item);
  const [isCardShown, setCardShown] = useState(false);
  // Holds the key of the poster whose code has appeared, not a plain flag. When the item changes,
  // the old key no longer matches and the buttons are disabled again without a reset.
  const [shownQrKey, setShownQrKey] = useState<string>();
  // Part of the QR picture's key, so raising it mounts a new RemotePicture and the loading starts
  // over.
  const [qrAttempt, setQrAttempt] = useState(0);

  // A new revision or QR address counts as another poster, even under the same id.
  const posterKey = `${item.id}:${item.revision}:${item.qrImageUrl}`;
  const isDisabled = running !== null || !isCardShown || shownQrKey !== posterKey;
  const scale = width / FRAME_WIDTH;
  const isCompact = width < COMPACT_BELOW;
  const label = t(`community.groupLabel.${region}`);
  // On a low phone the hint scrolls with the poster, so that the whole code stands above the buttons.
  const isLow = height - top - bottom < POSTER_HEIGHT * scale + AROUND_POSTER;
  // Built once and placed either under the poster or in the footer, depending on isLow. At a width
  // of 375 the limit is 599 + 190 = 789: a page 800 high with insets of 20 and 0 leaves 780, so
  // the hint scrolls.
  const hint = (
    <Text variant="footnote" weight="regular" style={styles.hint}>
      {t('community.hint')}
    </Text>
  );

  // The scroller and the footer are siblings that share the page's height: the scroller may
  // shrink, and the footer grows into what is left. The gradient begins in the black that the
  // poster ends in, so no edge shows between them. `collapsable={false}` keeps the poster a native
  // view of its own, which posterRef needs on Android.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroller}>
        <View ref={posterRef} collapsable={false} style={[styles.poster, { height: POSTER_HEIGHT * scale }]}>
          <Picture
            isPhotographed
            source={profileImages.communityCard}
            onDisplay={() => setCardShown(true)}
            style={{ width: CARD.width * scale, height: CARD.height * scale }}
          />
          <Text variant="callout" weight="regular" style={[styles.label, { top: LABEL_TOP * scale }]}>
            {label}
          </Text>
          <View
            style={[styles.qrFrame, { top: QR.top * scale, width: QR.size * scale, height: QR.size * scale }]}
          >
            <RemotePicture
              key={`${posterKey}:${qrAttempt}`}
              fromAnyHost
              isPhotographed
              url={item.qrImageUrl}
              fit="contain"
              accessibilityLabel={label}
              onDisplay={() => setShownQrKey(posterKey)}
              style={styles.qr}
              fallback={
                <StateAction
                  compact
                  analytics="profile.community.retry"
                  label={t('community.actions.retry')}
                  onPress={() => setQrAttempt(qrAttempt + 1)}
                />
              }
            />
          </View>
        </View>
        {isLow && <View style={[styles.lowHint, { marginTop: -HINT_RISE * scale }]}>{hint}</View>}
      </ScrollView>
      <Gradient
        {...DOWNWARDS}
        colors={NIGHT}
        style={[
          styles.footer,
          { paddingTop: isCompact ? 12 : 0, paddingHorizontal: 20 * scale, paddingBottom: bottom + 16 },
        ]}
      >
        <View style={styles.actions}>
          {BUTTONS.map(({ action, busy, analytics, glyph, color }) => (
            <Pressable
              key={action}
              analytics={analytics}
              accessibilityRole="button"
              accessibilityLabel={t(`community.actions.${action}`)}
              disabled={isDisabled}
              onPress={() => run(action)}
              style={[
                styles.button,
                isCompact && styles.compact,
                isDisabled && styles.dimmed,
                { backgroundColor: color },
              ]}
            >
              <Glyph of={glyph} size={isCompact ? 20 : 24} color={PALETTE.white} />
              <Text variant={isCompact ? 'footnote' : 'subhead'} weight="medium" style={styles.buttonLabel}>
                {t(`community.actions.${running === action ? busy : action}`)}
              </Text>
            </Pressable>
          ))}
        </View>
        {!isLow && hint}
      </Gradient>
    </>
  );
}

/**
 * Values that depend on the scale or the insets are set inline instead. In a button's style list,
 * compact has to follow button, since the later entry wins for padding and gap.
 */
const styles = StyleSheet.create({
  // As high as the poster, or as what the buttons leave of a small phone.
  scroller: { flexGrow: 0, flexShrink: 1 },
  footer: { flexGrow: 1, gap: 12 },
  lowHint: { paddingBottom: 4 },
  hint: { maxWidth: 320, alignSelf: 'center', color: PALETTE.white, textAlign: 'center' },
  poster: { alignItems: 'center', backgroundColor: PALETTE.black },
  label: { position: 'absolute', left: 0, right: 0, color: PALETTE.ink, textAlign: 'center' },
  qrFrame: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: PALETTE.white,
  },
  qr: { width: '100%', height: '100%' },
  actions: { flexDirection: 'row', gap: 16 },
  button: {
    flex: 1,
    minHeight: 48,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 999,
  },
  compact: { paddingHorizontal: 8, gap: 4 },
  dimmed: { opacity: 0.5 },
  buttonLabel: { flexShrink: 1, color: PALETTE.white, textAlign: 'center' },
});
