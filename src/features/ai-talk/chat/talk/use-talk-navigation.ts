/*
 * Gives a conversation its three exits, each passed through the same navigateOnce. Opening another
 * conversation or starting a new one replaces the route instead of pushing, so the one being left
 * isn't kept beneath it. Until the conversation is known, a new one starts with 'orlavo'.
 */
import { useRouter } from 'expo-router';
import { goBackOr } from '@/ui/page/go-back';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import type { TalkRecord } from '../timeline/TalkContext';

/** The ways out of a conversation. */
export function useTalkNavigation(conversation: TalkRecord | undefined) {
  const router = useRouter();
  const navigateOnce = useNavigationSingleFlight();
  return {
    goBack: () => navigateOnce(() => goBackOr('/ai-talk')),
    openConversation: (id: string) =>
      navigateOnce(() => router.replace({ pathname: '/ai-talk-chat', params: { id } })),
    /** With the character of this one. */
    startConversation: () =>
      navigateOnce(() =>
        router.replace({
          pathname: '/ai-talk-launch',
          params: { launchRoleId: conversation?.currentRoleId ?? 'orlavo', newConversation: '1' },
        }),
      ),
  };
}
