import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { router, useIsFocused, usePathname } from 'expo-router';
import { useCallback, useState } from 'react';
import { StatusBar } from 'react-native';
import { useStore } from 'zustand';
import { useAppActive } from '@/core/foreground';
import { useTranslation } from '@/i18n';
import { goBackOr } from '@/ui/page/go-back';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { useChatAgentCatalog } from '../characters/use-chat-agent-catalog';
import { ChatHistoryDrawer } from '../history/ChatHistoryDrawer';
import { useChatHistory } from '../history/use-chat-history';
import { AiTalkDirectLaunchScreen } from './AiTalkDirectLaunchScreen';
import type { TalkLauncher } from './launch/create-talk-launcher';
import { useChatTalkPreferences } from './launch/talk-preferences';
import { useLaunchOnFocus } from './launch/use-launch-on-focus';
import { useTalkLauncher } from './launch/use-talk-launcher';
import { AiTalkHomeScreen } from './pages/AiTalkHomeScreen';
import { isDarkRole } from './pages/role-page-palettes';
import { useLatestConversations } from './use-latest-conversations';

interface AiTalkHomeContainerProps {
  /** The path on which the characters are in view. */
  routePath?: string;
  /** Opens a conversation at once, instead of showing the characters. */
  directLaunch?: boolean;
}

/** The way into every conversation with the characters. */
export const AiTalkHomeContainer = ({
  routePath = '/ai-talk',
  directLaunch = false,
}: AiTalkHomeContainerProps) => (directLaunch ? <DirectLaunch /> : <TalkHome routePath={routePath} />);

const ignore = () => {};

function DirectLaunch() {
  const { t } = useTranslation('chat');
  const { data: catalog, isLoadingError, refetch } = useChatAgentCatalog();
  const agents = catalog?.agents;
  const launcher = useTalkLauncher(true, agents, ignore);
  const { launchRoleId } = useLaunchOnFocus({ isDirect: true, launcher, agents, setHistoryOpen: ignore });
  const { isStarting, error } = useStore(launcher.view);
  const failure = error ?? (isLoadingError ? 'errors.generic' : null);

  return (
    <AiTalkDirectLaunchScreen
      error={failure && t(failure)}
      isStarting={isStarting}
      onRetry={() => void (isLoadingError ? refetch() : launcher.startOrRetry(launchRoleId))}
      onClose={useClose(launcher)}
    />
  );
}

function TalkHome({ routePath }: { routePath: string }) {
  const { t } = useTranslation('chat');
  const agents = useChatAgentCatalog().data?.agents;
  const [isHistoryOpen, setHistoryOpen] = useState(false);
  const closeHistory = useCallback(() => setHistoryOpen(false), []);
  const launcher = useTalkLauncher(false, agents, closeHistory);
  useLaunchOnFocus({ isDirect: false, launcher, agents, setHistoryOpen });
  const { isStarting, error } = useStore(launcher.view);
  const { selectedRoleId, setSelectedRoleId } = useChatTalkPreferences();
  const lastConversationsByRole = useLatestConversations(agents);
  const history = useChatHistory(isHistoryOpen);
  const isPath = usePathname() === routePath;
  const isVisible = useIsFocused() && isPath;
  const isAppActive = useAppActive();

  const start = () => void launcher.startOrRetry(selectedRoleId);
  const changeRole = (roleId: ChatRoleId) => {
    launcher.reset();
    setSelectedRoleId(roleId);
  };
  const resume = (id: string) => {
    closeHistory();
    router.push({ pathname: '/ai-talk-chat', params: { id, launchKind: 'resume' } });
  };

  return (
    <>
      {isVisible && <StatusBar barStyle={isDarkRole(selectedRoleId) ? 'light-content' : 'dark-content'} />}
      <AiTalkHomeScreen
        selectedRoleId={selectedRoleId}
        animationActive={isVisible && isAppActive && !isHistoryOpen}
        isStarting={isStarting}
        error={error && t(error)}
        lastConversationsByRole={lastConversationsByRole}
        onRoleChange={changeRole}
        onStart={start}
        onResume={resume}
        onHistory={() => setHistoryOpen(true)}
        onClose={useClose(launcher)}
      />
      <ChatHistoryDrawer
        {...history}
        visible={isHistoryOpen}
        onClose={closeHistory}
        onSelect={resume}
        onNewConversation={() => {
          closeHistory();
          start();
        }}
      />
    </>
  );
}

function useClose(launcher: TalkLauncher) {
  const guardNavigation = useNavigationSingleFlight();
  return () =>
    guardNavigation(() => {
      launcher.leave();
      goBackOr('/');
    });
}
