import { AppBackground } from '@/ui/look/AppBackground';
import { AiTalkHomeContainer } from './AiTalkHomeContainer';

export const AiTalkRoute = () => (
  <AppBackground variant="shining">
    <AiTalkHomeContainer />
  </AppBackground>
);

// Opens a new conversation at once, and gives its place to the chat.
export const AiTalkLaunchRoute = () => (
  <AppBackground variant="shining">
    <AiTalkHomeContainer directLaunch routePath="/ai-talk-launch" />
  </AppBackground>
);

export const AiAnswerRoute = () => <AiTalkHomeContainer directLaunch routePath="/ai-talk-launch" />;

export const ChatTabRoute = () => (
  <AppBackground variant="shining">
    <AiTalkHomeContainer routePath="/chat" />
  </AppBackground>
);
