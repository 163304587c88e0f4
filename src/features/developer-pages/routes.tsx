import { Redirect } from 'expo-router';
import { lazy, Suspense } from 'react';

// The setting is read here and in full: only then does the bundler leave the pages out of a build that has it off.
const RealtimeDebug =
  process.env.EXPO_PUBLIC_DEVELOPER_PAGES === '1' ? lazy(() => import('./RealtimeDebugScreen')) : null;
const VideoRoomSpike =
  process.env.EXPO_PUBLIC_DEVELOPER_PAGES === '1' ? lazy(() => import('./spike/VideoRoomSpikeScreen')) : null;

const developerPage = (Page: typeof RealtimeDebug) => () =>
  Page ? (
    <Suspense>
      <Page />
    </Suspense>
  ) : (
    <Redirect href="/(tabs)" />
  );

export const PartyRoomWsDebugScreen = developerPage(RealtimeDebug);
export const VideoRoomSpikeScreen = developerPage(VideoRoomSpike);
