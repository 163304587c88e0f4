/*
 * Ties each control of the composer to the names it carries, which the buttons spread into their
 * `Pressable`.
 */
import type { PressableProps } from '@/ui/press/Pressable';

/** What a control is called: by analytics, by tests, and by those who can't see it. */
export type ControlName = Pick<PressableProps, 'analytics' | 'testID' | 'accessibilityLabel'>;

export type ComposerControl = 'spread' | 'topic' | 'mode' | 'profile' | 'thinking' | 'send';
/**
 * As a `Record`, it makes the compiler ask for an entry whenever a control joins the union.
 */
export type ComposerControlNames = Record<ComposerControl, ControlName>;

/**
 * Module constants keep their identity between renders, which memoized controls rely on.
 */
export const TALK_CONTROL_NAMES: ComposerControlNames = {
  spread: { analytics: 'chat.talk.composer.spread', testID: 'talk-composer-spread' },
  topic: { analytics: 'chat.talk.composer.topic', testID: 'talk-composer-topic' },
  mode: { analytics: 'chat.talk.composer.mode', testID: 'talk-composer-mode' },
  profile: { analytics: 'chat.talk.composer.profile', testID: 'talk-composer-profile' },
  thinking: { analytics: 'chat.talk.composer.thinking' },
  send: { analytics: 'chat.talk.composer.send_or_stop', testID: 'chat-send-button' },
};
