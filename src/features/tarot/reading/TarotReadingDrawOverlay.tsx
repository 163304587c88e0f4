/*
 * Puts the tarot draw into a modal layer with a back button, and ties its session to the props of
 * the caller. The session is made once per mount and outlives hiding, so opening the layer again
 * finds the same cards and progress. Becoming visible starts the loading, and a reading passed in
 * from outside is offered to the session to follow. The services of the session read the latest
 * props at the moment they are called.
 */
import type { TarotReading } from '@orlavo/shared-types/chat';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowBack } from '@/ui/pictures/glyphs/arrow-back';
import { preloadTarotCardBack } from '../card/tarot-card-back.service';
import { FittedStage } from './FittedStage';
import { ReadingStage } from './ReadingStage';
import { createReadingSession, type ReadingServices } from './reading-session';
import { type TarotReadingRequest, useTarotReadingMutation } from './tarot-reading.service';

// What heading, slots and arc need below the top inset, so as not to lie over each other.
const DRAW_HEIGHT = 672;

interface TarotReadingDrawOverlayProps {
  /**
   * Hiding keeps the session; unmounting drops it, together with the saved progress.
   */
  visible: boolean;
  request: TarotReadingRequest;
  /** What the server holds as drawn, where the caller hears of it. */
  reading?: TarotReading | null;
  /** Deals the cards; with `force`, others. Without it, the request does. */
  loadReading?: ReadingServices['loadReading'];
  /** Leaves the draw as it is. */
  onCancel: () => void;
  /** Takes the cards over and removes the overlay, or answers false. */
  onComplete: ReadingServices['complete'];
}

export function TarotReadingDrawOverlay(props: TarotReadingDrawOverlayProps) {
  const { visible, request, reading, onCancel } = props;
  const { t } = useTranslation('chat');
  // The button sits 7 below the safe area, while the stage starts from at least 47. An inset of 20
  // gives 27 and 47; an inset of 59 gives 66 for both.
  const backTop = useSafeAreaInsets().top + 7;
  const topInset = Math.max(47, backTop);
  const session = useReadingSession(props);
  // Repeated calls do no harm: `show` deals only from 'idle'. A failed deal therefore waits for
  // the retry button, whereas a failed card back is tried again here.
  useEffect(() => {
    if (visible) session.show();
  }, [visible, session]);
  // Runs after the effect above. On a mount that is already visible the deal is running by then,
  // and `follow` ignores the reading.
  useEffect(() => {
    if (reading) session.follow(reading);
  }, [reading, session]);

  return (
    <ModalLayer visible={visible} onRequestClose={onCancel}>
      <StatusBar barStyle="dark-content" />
      <AppBackground variant="shining">
        <View style={styles.page} testID="tarot-reading-draw-overlay">
          <GlassIconButton
            accessibilityLabel={t('tarot.draw.back')}
            analytics="tarot.draw.back"
            hitSlop={10}
            onPress={onCancel}
            style={[styles.back, { top: backTop }]}
            tapGroup="back"
            testID="tarot-draw-back"
          >
            <Glyph of={arrowBack} size={24} color={PALETTE.inkSoft} />
          </GlassIconButton>
          <FittedStage minHeight={topInset + DRAW_HEIGHT}>
            <ReadingStage session={session} spreadId={request.spreadId} topInset={topInset} />
          </FittedStage>
        </View>
      </AppBackground>
    </ModalLayer>
  );
}

/**
 * Builds a session that stays the same across renders, although the callbacks it needs may change
 * with each of them.
 */
function useReadingSession(props: TarotReadingDrawOverlayProps) {
  const { mutateAsync: draw } = useTarotReadingMutation();
  const latest = useRef(props);
  // Without a dependency list it runs after each commit, and layout effects come before the
  // effects that call `show` and `follow`. Those thus reach the current props.
  useLayoutEffect(() => {
    latest.current = props;
  });
  const [session] = useState(() =>
    createReadingSession({
      // Without `loadReading` the optional call gives undefined and the request is posted instead.
      // `force` is not part of that request. A rejection from `loadReading` does not fall back to
      // it.
      loadReading: (force) => latest.current.loadReading?.(force) ?? draw(toBody(latest.current.request)),
      preloadCardBack: preloadTarotCardBack,
      // Being async, it turns even a synchronous throw into a rejection, which the session counts
      // as a failed confirmation.
      complete: async (reading) => latest.current.onComplete(reading),
    }),
  );
  return session;
}

/**
 * Picks the fields by name, so further properties on the caller's object are not sent. An absent
 * or empty operation id leaves its key out altogether.
 */
const toBody = ({
  conversationId,
  locale,
  spreadId,
  tarotUsageOperationId,
  topicId,
}: TarotReadingRequest) => ({
  conversationId,
  locale,
  spreadId,
  ...(tarotUsageOperationId && { tarotUsageOperationId }),
  topicId,
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  back: { position: 'absolute', left: 16, zIndex: 1 },
});
