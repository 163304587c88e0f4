/*
 * Shows one of two screens, chosen from the state of the session's store. Until a reading, the
 * card back and the end of the shuffle have come together, it draws the preparation scene with the
 * looping shuffle; after that it draws the interactive draw. The screen keeps no state of its own:
 * presses and finished shuffle cycles go to the session, and the store's next state renders the
 * stage again. Progress is handed back to the session as well, so the draw can resume where it
 * stood after being unmounted.
 */
import { chatTarotSpreadCatalog } from '@orlavo/shared-types/chat';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { type Translate, useTranslation } from '@/i18n';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { TarotDrawCopy } from '../draw/draw-copy';
import { TarotDrawExperience } from '../draw/TarotDrawExperience';
import { TarotLoadingShuffle } from '../scenes/TarotLoadingShuffle';
import { TarotPreparationScene } from '../scenes/TarotPreparationScene';
import { ReadingCardCaption, ReadingCardFront } from './reading-card';
import type { ReadingSession } from './reading-session';

interface ReadingStageProps {
  /**
   * Its methods close over the store and use no `this`, which is why they can be passed on below
   * as bare callbacks.
   */
  session: ReadingSession;
  spreadId: number;
  topInset: number;
}

/** The shuffle until the cards are dealt, and then their draw. */
export function ReadingStage({ session, spreadId, topInset }: ReadingStageProps) {
  const { t } = useTranslation('chat');
  const { reading, load, cardBack, completion, isPreparing } = useStore(session.store);
  // The cards and the card back load independently, and the failure of either gives the same
  // message.
  const loadError = load === 'failed' || cardBack === 'failed' ? t('tarot.draw.loadError') : undefined;
  // 'done' counts too, so the actions stay pending after a success until the caller takes the
  // overlay away.
  const isConfirming = completion === 'running' || completion === 'done';

  // A redraw leaves the old reading in the store while it loads, so `isPreparing` is what brings
  // the shuffle back. If that redraw fails, the session clears `isPreparing` and the old cards
  // return, now with the load error. The key is the reading's id: other cards mount a new draw,
  // and `getProgress` gives it nothing that was saved for another reading.
  if (reading && cardBack === 'done' && !isPreparing) {
    return (
      <TarotDrawExperience
        key={reading.readingId}
        cards={reading.cards}
        copy={getCopy(t)}
        errorMessage={completion === 'failed' ? t('errors.generic') : loadError}
        getCardKey={({ positionIndex, cardNumber }) => `${positionIndex}:${cardNumber}`}
        initialProgress={session.getProgress()}
        isActionPending={isConfirming}
        isConfirming={isConfirming}
        onAutoDraw={session.complete}
        onConfirm={session.complete}
        onProgressChange={session.saveProgress}
        onRedraw={session.redraw}
        preparationShuffled
        redrawMode="controlled"
        renderCardCaption={(card) => <ReadingCardCaption card={card} />}
        renderCardFront={(card) => <ReadingCardFront card={card} />}
        topInset={topInset}
      />
    );
  }
  // A spread that the catalog does not list gets one slot. After a failed first deal `isPreparing`
  // is false, so the shuffle stops and the retry button appears over the scene.
  return (
    <View style={styles.loading} testID="tarot-draw-loading">
      <TarotPreparationScene
        cardBackReady={cardBack === 'done'}
        cardCount={chatTarotSpreadCatalog.find((spread) => spread.spreadId === spreadId)?.cardCount ?? 1}
        subtitle={t('tarot.draw.preparationSubtitle')}
        title={t('tarot.draw.title')}
        topInset={topInset}
      >
        <TarotLoadingShuffle active={isPreparing} onCycleComplete={session.endShuffleCycle} />
      </TarotPreparationScene>
      {loadError && (
        <View style={[styles.failure, { top: topInset + 350 }]}>
          <Text role="alert" style={styles.error} weight="regular">
            {loadError}
          </Text>
          <OrlavoButton
            analytics="tarot.draw.retry"
            onPress={session.retry}
            testID="tarot-draw-retry"
            variant="outlinePurple"
          >
            {t('tarot.draw.retry')}
          </OrlavoButton>
        </View>
      )}
    </View>
  );
}

/**
 * Resolves the texts here, so that the draw needs no translation namespace of its own.
 */
const getCopy = (t: Translate<'chat'>): TarotDrawCopy => ({
  title: t('tarot.draw.title'),
  subtitle: t('tarot.draw.subtitle'),
  preparing: t('tarot.draw.preparing'),
  preparationSubtitle: t('tarot.draw.preparationSubtitle'),
  autoDraw: t('tarot.draw.autoDraw'),
  chooseFirst: t('tarot.draw.chooseFirst'),
  // Stays a function because the count changes while cards are being chosen.
  chooseNext: (count) => t('tarot.draw.chooseNext', { count }),
  resultTitle: t('tarot.draw.resultTitle'),
  redraw: t('tarot.draw.redraw'),
  confirm: t('tarot.draw.confirm'),
  confirming: t('tarot.draw.confirming'),
});

const styles = StyleSheet.create({
  loading: { flex: 1 },
  failure: { position: 'absolute', left: 24, right: 24, alignItems: 'center', gap: 8 },
  error: { color: PALETTE.danger, fontSize: 13, lineHeight: 20, textAlign: 'center' },
});
