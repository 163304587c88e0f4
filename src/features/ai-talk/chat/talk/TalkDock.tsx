/*
 * Lays out what sits under the messages: notices, the analysis draft, the dialogue buttons, the
 * composer, the footnotes and the menus that the composer opens. State comes in from the talk, the
 * draft and the tarot draw; the dock itself holds only which menu is open and the anchors that tie
 * each menu to its composer button. Text goes out through onSend, marked as coming from the
 * composer.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChartModeMenu } from '@/ui/ChartModeMenu';
import { AnalysisDraftCard } from '../analysis/AnalysisDraftCard';
import { getChatAnalysisModesForFortuneMode } from '../analysis/analysis-modes';
import type { AnalysisDraft } from '../analysis/use-analysis-draft';
import { type TarotMenu, TarotMenus } from '../tarot/TarotMenus';
import type { TarotDraw } from '../tarot/use-tarot-draw';
import { DialoguePills } from './DialoguePills';
import { TalkComposer } from './TalkComposer';
import { TalkFootnotes, TalkNotice } from './TalkNotices';
import type { HandleChatSend } from './use-chat-sending';
import type { TalkConversation } from './use-talk-conversation';

interface TalkDockProps {
  talk: TalkConversation;
  draft: AnalysisDraft;
  tarot: TarotDraw;
  onSend: HandleChatSend;
  inlineError: string | null;
}

/** Everything under the messages: what has to be settled, the composer, and its menus. */
export function TalkDock({ talk, draft, tarot, onSend, inlineError }: TalkDockProps) {
  const { t } = useTranslation('chat');
  const { bottom } = useSafeAreaInsets();
  const { session, fortuneMode, handoff } = talk;
  // The composer attaches these refs to its buttons and the menus receive the same refs, so both
  // ends have to be passed the same object.
  const modeAnchor = useRef<View>(null);
  const tarotAnchors = { spread: useRef<View>(null), topic: useRef<View>(null) };
  // One value for all the menus means that at most one can be open.
  const [openMenu, setOpenMenu] = useState<TarotMenu | 'mode' | null>(null);
  const closeMenu = () => setOpenMenu(null);
  // Builds a press handler. With 'spread' open, toggle('topic') switches to 'topic', and pressing
  // the topic button again gives null and closes it.
  const toggle = (menu: typeof openMenu) => () => setOpenMenu((now) => (now === menu ? null : menu));

  const isTarot = fortuneMode === 'tarot';
  // Empty until the kind of fortune is known. The composer gets a mode label only when there is
  // more than one mode to choose from.
  const modes = fortuneMode ? getChatAnalysisModesForFortuneMode(fortuneMode) : [];
  const { spreadId, topicId } = tarot.selection;
  // An unresolved execution does not disable the composer while its answer is streaming. A pending
  // preparation does, unless the tarot draw has a pending operation of its own.
  const isDisabled =
    !talk.conversation ||
    !talk.isReady ||
    (session.isExecutionUnresolved && !session.isStreaming) ||
    handoff.phase === 'verifying' ||
    tarot.isPreparing ||
    (session.hasPendingPreparation && !tarot.pendingOperationId);

  // The bottom inset is added to the padding: an inset of 34 gives 42. While a question is awaited
  // the composer shows no text and the pills no spinner. Tarot label keys are built from numbers,
  // so spreadId 3 reads 'tarot.spreads.spread3', and the cast satisfies the typed translation
  // keys. A menu id that matches none of the current modes falls back to 'birth-cal'.
  return (
    <View style={[styles.dock, { paddingBottom: bottom + 8 }]}>
      <TalkNotice {...talk} />
      {draft.isShown && <AnalysisDraftCard draft={draft} />}
      <DialoguePills
        session={session}
        fortuneMode={fortuneMode}
        isPreparing={session.isPreparing && !draft.awaitedQuestion}
      />
      <TalkComposer
        isAsked={draft.awaitedQuestion !== ''}
        onChangeText={session.setInputValue}
        onInputHeight={session.updateInputHeight}
        onSend={(text) => void onSend(text, 'composer')}
        onStop={session.stopStreaming}
        isStreaming={session.isStreaming}
        disabled={isDisabled}
        fortuneMode={fortuneMode}
        mode={draft.choice.mode ?? undefined}
        modeLabel={modes.length > 1 ? draft.modeLabel : undefined}
        onMode={toggle('mode')}
        modeAnchorRef={modeAnchor}
        profileLabel={draft.profileLabel}
        onProfile={() => (fortuneMode ? draft.openPicker(draft.choice) : draft.openSinglePicker())}
        spreadLabel={isTarot ? t(`tarot.spreads.spread${spreadId}` as 'tarot.spreads.spread1') : undefined}
        onSpread={toggle('spread')}
        spreadAnchorRef={tarotAnchors.spread}
        topicLabel={isTarot ? t(`tarot.topics.topic${topicId}` as 'tarot.topics.topic1') : undefined}
        onTopic={toggle('topic')}
        topicAnchorRef={tarotAnchors.topic}
        thinking={talk.deepThinking}
        onThinking={talk.toggleDeepThinking}
      />
      <TalkFootnotes handoff={handoff} inlineError={inlineError} />
      <ChartModeMenu
        anchorRef={modeAnchor}
        onClose={closeMenu}
        onSelect={(id) => draft.selectMode(modes.find((mode) => mode === id) ?? 'birth-cal')}
        options={modes.map((mode) => ({ id: mode, label: t(`composer.chartModes.${mode}`) }))}
        placementKey={openMenu}
        selectedMode={draft.choice.mode}
        visible={openMenu === 'mode'}
      />
      {isTarot && (
        <TarotMenus
          openMenu={openMenu === 'mode' ? null : openMenu}
          draw={tarot}
          onClose={closeMenu}
          anchors={tarotAnchors}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ dock: { gap: 10, paddingTop: 8 } });
