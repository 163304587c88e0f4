import { useTranslation } from '@/i18n';
import type { ComposerControlNames } from '../composer/control-names';
import { ComposerWithMenus } from '../talk/ComposerWithMenus';
import type { TalkComposerProps } from '../talk/TalkComposer';
import type { useFirstChoices } from './use-first-choices';

interface FirstQuestionComposerProps
  extends Pick<TalkComposerProps, 'onChangeText' | 'onInputHeight' | 'onSend' | 'disabled'> {
  choices: ReturnType<typeof useFirstChoices>;
}

const PROFILE = { analytics: 'chat.chat.open_profile_picker' };

const NAMES: ComposerControlNames = {
  spread: { analytics: 'chat.chat.open_tarot_spread_selection', testID: 'chat-tarot-spread-button' },
  topic: { analytics: 'chat.chat.open_tarot_topic_selection', testID: 'chat-tarot-topic-button' },
  mode: { analytics: 'common.chart_mode_chip.open_mode_picker' },
  profile: PROFILE,
  thinking: { analytics: 'chat.chat.toggle_deep_thinking' },
  send: { analytics: 'chat.chat.send_or_stop_message', testID: 'chat-send-button' },
};

const VEDIC_NAMES = { ...NAMES, profile: { ...PROFILE, testID: 'chat-vedic-profile-button' } };

const nothingToStop = () => {};

export function FirstQuestionComposer({ choices, ...field }: FirstQuestionComposerProps) {
  const { t } = useTranslation('chat');
  const { fortuneMode, profiles } = choices;
  const { choice, openPicker } = profiles;
  const clear = {
    accessibilityLabel: t('composer.clearSelectedProfile'),
    analytics: 'chat.chat.clear_selected_profile',
    onPress: () => void choice.pick({ profileId: null }),
  };
  return (
    <ComposerWithMenus
      {...field}
      names={fortuneMode === 'vedic' ? VEDIC_NAMES : NAMES}
      isAsked={false}
      onStop={nothingToStop}
      fortuneMode={fortuneMode}
      choice={choice}
      onSelectMode={(mode) => void choice.pick({ mode })}
      onProfile={() => openPicker(choice)}
      profileClear={choice.requiredCount === 1 && choice.isComplete ? clear : undefined}
      tarot={choices.tarot}
      thinking={choices.deepThinking}
      onThinking={choices.toggleDeepThinking}
    />
  );
}
