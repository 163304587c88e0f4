/*
 * Fits the shared composer with menus to the chat that has no conversation yet. The text field's
 * props pass straight through, while mode, profile, tarot and thinking are wired to the first
 * choices. A profile can be cleared only when the choice needs exactly one and is complete;
 * otherwise no clear handler is passed.
 */
import { ComposerWithMenus } from '../talk/dock/ComposerWithMenus';
import type { TalkComposerProps } from '../talk/dock/TalkComposer';
import { StandaloneComposer } from './StandaloneComposer';
import type { useFirstChoices } from './use-first-choices';

interface FirstQuestionComposerProps
  extends Pick<TalkComposerProps, 'onChangeText' | 'onInputHeight' | 'onSend' | 'disabled'> {
  choices: ReturnType<typeof useFirstChoices>;
}

/**
 * The composer asks for a stop handler, but before the first question no answer is being written.
 */
const nothingToStop = () => {};

export function FirstQuestionComposer({ choices, ...field }: FirstQuestionComposerProps) {
  const { fortuneMode, profiles } = choices;
  const { choice, openPicker } = profiles;
  return (
    <ComposerWithMenus
      {...field}
      layout={StandaloneComposer}
      isAsked={false}
      onStop={nothingToStop}
      fortuneMode={fortuneMode}
      choice={choice}
      onSelectMode={(mode) => void choice.pick({ mode })}
      onProfile={() => openPicker(choice)}
      onClearProfile={
        choice.requiredCount === 1 && choice.isComplete
          ? () => void choice.pick({ profileId: null })
          : undefined
      }
      tarot={choices.tarot}
      thinking={choices.deepThinking}
      onThinking={choices.toggleDeepThinking}
    />
  );
}
