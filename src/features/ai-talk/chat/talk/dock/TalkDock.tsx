import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalysisDraftCard } from '../../analysis/AnalysisDraftCard';
import type { AnalysisDraft } from '../../analysis/use-analysis-draft';
import type { TarotDraw } from '../../tarot/use-tarot-draw';
import { DialoguePills } from '../DialoguePills';
import { TalkFootnotes, TalkNotice } from '../notices/TalkNotices';
import type { TalkConversation } from '../use-talk-conversation';
import { ComposerWithMenus } from './ComposerWithMenus';
import type { HandleChatSend } from './use-chat-sending';

interface TalkDockProps {
  talk: TalkConversation;
  draft: AnalysisDraft;
  tarot: TarotDraw;
  onSend: HandleChatSend;
  inlineError: string | null;
}

/** Everything under the messages: what has to be settled, the composer, and its menus. */
export function TalkDock({ talk, draft, tarot, onSend, inlineError }: TalkDockProps) {
  const { bottom } = useSafeAreaInsets();
  const { session, fortuneMode, handoff, whyNotAsk } = talk;

  return (
    <View style={[styles.dock, { paddingBottom: bottom + 8 }]}>
      <TalkNotice whyNotAsk={whyNotAsk} />
      {draft.isShown && <AnalysisDraftCard draft={draft} />}
      <DialoguePills
        session={session}
        fortuneMode={fortuneMode}
        isPreparing={session.isPreparing && !draft.awaitedQuestion}
      />
      <ComposerWithMenus
        isAsked={draft.awaitedQuestion !== ''}
        onChangeText={session.setInputValue}
        onInputHeight={session.updateInputHeight}
        onSend={(text) => void onSend(text, 'composer')}
        onStop={session.stopStreaming}
        // An answer that is being written can be stopped.
        disabled={whyNotAsk !== null && whyNotAsk !== 'answering'}
        fortuneMode={fortuneMode}
        choice={draft.choice}
        onSelectMode={draft.selectMode}
        onProfile={() => (fortuneMode ? draft.openPicker(draft.choice) : draft.openSinglePicker())}
        tarot={tarot}
        thinking={talk.deepThinking}
        onThinking={talk.toggleDeepThinking}
      />
      <TalkFootnotes handoff={handoff} inlineError={inlineError} />
    </View>
  );
}

const styles = StyleSheet.create({ dock: { gap: 10, paddingTop: 8 } });
