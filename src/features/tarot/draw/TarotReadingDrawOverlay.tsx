/*
 * Lets the user find the cards of a tarot reading in a deck, inside a modal layer, and then
 * confirm them or have others dealt. The whole state sits in useDraw, which fetches the reading
 * and hands back one draw object that the heading, the table and the buttons read from. Taps go
 * the other way through that object's functions, and the next render shows the result. The reading
 * is known before the first pick, so picking uncovers cards and doesn't decide them. The state
 * lives as long as this component stays mounted, so hiding the layer with visible keeps the picks.
 */
import { chatTarotReadingCreateResponseSchema, type TarotReading } from '@orlavo/shared-types/chat';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { tapFeedback } from '@/platform/haptics';
import { apiPost, buildApiUrl } from '@/services/api';
import { AppBackground } from '@/ui/AppBackground';
import { FONT_FAMILY } from '@/ui/fonts';
import { GlassIconButton } from '@/ui/GlassIconButton';
import { Glyph } from '@/ui/Glyph';
import { arrowBack } from '@/ui/glyphs/arrow-back';
import { OrlavoButton } from '@/ui/OrlavoButton';
import { ModalLayer } from '@/ui/Portal';
import { Text } from '@/ui/Text';
import { DrawTable } from './DrawTable';
import { type Draw, useDraw } from './use-draw';

/**
 * Goes out unchanged as the body of the post in createReading, so a field added here is sent as
 * well. It plays no part when the caller brings its own loadReading.
 */
interface TarotReadingRequest {
  conversationId: string;
  locale: string;
  spreadId: number;
  topicId: number;
  tarotUsageOperationId?: string;
}

interface TarotReadingDrawOverlayProps {
  visible: boolean;
  request: TarotReadingRequest;
  /** Deals the cards; a redraw deals others. Without it, the request does. */
  loadReading?: (redraw: boolean) => Promise<TarotReading>;
  /** Leaves the draw as it is. */
  onCancel: () => void;
  /** Takes the cards over, or answers false. */
  onComplete: (reading: TarotReading) => Promise<boolean | undefined>;
}

/**
 * The default loadReading takes no notice of the redraw flag: a first deal, a retry and a redraw
 * all post the same request. A caller that must tell them apart has to pass its own function.
 */
export function TarotReadingDrawOverlay({
  visible,
  request,
  loadReading = () => createReading(request),
  onCancel,
  onComplete,
}: TarotReadingDrawOverlayProps) {
  const { t } = useTranslation('chat');
  // The insets are added to the page's own spacing, so a top inset of 47 gives a padding of 55.
  const { top, bottom } = useSafeAreaInsets();
  const draw = useDraw({ isVisible: visible, loadReading, onComplete });
  // useDraw keeps the former reading and its picks until a new one has arrived. The table
  // therefore gets empty lists unless loading is ready; otherwise the old cards would stay on it,
  // open to taps, during a redraw.
  return (
    <ModalLayer visible={visible} onRequestClose={onCancel}>
      <AppBackground variant="shining">
        <View
          style={[styles.page, { paddingTop: top + 8, paddingBottom: bottom + 16 }]}
          testID="tarot-reading-draw-overlay"
        >
          <GlassIconButton
            accessibilityLabel={t('tarot.draw.back')}
            analytics="tarot.draw.back"
            hitSlop={10}
            onPress={onCancel}
            style={styles.back}
            testID="tarot-draw-back"
          >
            <Glyph of={arrowBack} size={22} color="#494949" />
          </GlassIconButton>
          <Heading draw={draw} />
          <DrawTable
            cards={draw.loading === 'ready' ? (draw.reading?.cards ?? []) : []}
            chosen={draw.loading === 'ready' ? draw.chosen : []}
            onChoose={(deckIndex) => {
              // The feedback doesn't wait for choose, which leaves the picks as they are for a
              // card already taken or when all are found.
              tapFeedback();
              draw.choose(deckIndex);
            }}
          />
          <Actions draw={draw} />
        </View>
      </AppBackground>
    </ModalLayer>
  );
}

async function createReading(request: TarotReadingRequest): Promise<TarotReading> {
  const answer = await apiPost(buildApiUrl('/chat/tarot/readings'), request);
  // Both a failed post and an answer that doesn't parse reject this promise. load in useDraw
  // catches that and sets loading to failed, which brings up the retry button.
  return chatTarotReadingCreateResponseSchema.parse(answer).reading;
}

function Heading({ draw: { loading, chosen, isComplete } }: { draw: Draw }) {
  const { t } = useTranslation('chat');
  // The count names the card to be picked next, not those already found: with two chosen it is 3.
  const next =
    chosen.length === 0
      ? t('tarot.draw.chooseFirst')
      : t('tarot.draw.chooseNext', { count: chosen.length + 1 });
  const [title, subtitle] = isComplete
    ? [t('tarot.draw.resultTitle'), '']
    : loading === 'ready'
      ? [t('tarot.draw.title'), next]
      : [t('tarot.draw.preparing'), t('tarot.draw.preparationSubtitle')];
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

/**
 * Which buttons appear follows from loading and isComplete: retry after a failed load, the
 * automatic draw while cards are missing, confirm and redraw once all are found. A failed load
 * hides the other buttons, and its message goes before the generic one.
 */
function Actions({ draw }: { draw: Draw }) {
  const { t } = useTranslation('chat');
  const { loading, isComplete, completion } = draw;
  // Only a running completion disables the buttons. After a failed one they work again beside the
  // error text, so the user can confirm once more or redraw.
  const isRunning = completion === 'running';
  return (
    <View style={styles.actions}>
      {(loading === 'failed' || completion === 'failed') && (
        <Text accessibilityRole="alert" style={styles.error}>
          {t(loading === 'failed' ? 'tarot.draw.loadError' : 'errors.generic')}
        </Text>
      )}
      {loading === 'failed' && (
        <OrlavoButton
          analytics="tarot.draw.retry"
          onPress={draw.retry}
          testID="tarot-draw-retry"
          variant="outlinePurple"
        >
          {t('tarot.draw.retry')}
        </OrlavoButton>
      )}
      {loading === 'ready' && !isComplete && (
        <OrlavoButton analytics="tarot.draw.auto_draw" onPress={draw.chooseAll} variant="outlinePurple">
          {t('tarot.draw.autoDraw')}
        </OrlavoButton>
      )}
      {loading === 'ready' && isComplete && (
        <>
          <OrlavoButton
            analytics="tarot.draw.confirm"
            disabled={isRunning}
            onPress={draw.complete}
            size="full"
            variant="primary"
          >
            {t(isRunning ? 'tarot.draw.confirming' : 'tarot.draw.confirm')}
          </OrlavoButton>
          <OrlavoButton
            analytics="tarot.draw.redraw"
            disabled={isRunning}
            onPress={draw.redraw}
            variant="outlinePurple"
          >
            {t('tarot.draw.redraw')}
          </OrlavoButton>
        </>
      )}
    </View>
  );
}

/**
 * The minimum heights keep the table from jumping as texts and buttons change. A heading of one
 * title line and one subtitle line needs 30 + 22 = 52, which fits into 62. The buttons stick to
 * the lower edge of their block.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { marginLeft: 16 },
  heading: { minHeight: 62, paddingHorizontal: 24, alignItems: 'center' },
  title: {
    color: '#212121',
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 20,
    lineHeight: 30,
    textAlign: 'center',
  },
  subtitle: {
    color: '#6F6E7F',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
  },
  actions: { minHeight: 108, paddingTop: 12, paddingHorizontal: 32, justifyContent: 'flex-end', gap: 10 },
  error: {
    color: '#C92A2F',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
});
