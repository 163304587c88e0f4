import { createContext, lazy, type ReactNode, Suspense, use, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { keepLoading } from '@/core/keep-loading';
import { systemClock } from '@/core/time/clock';
import {
  type BeautyPanelExtension,
  BeautyPanelExtensionProvider,
} from '@/features/live-kit/effects/BeautyPanel';
import { cameraBeauty } from '@/platform/camera-beauty';
import { storedRecord } from '@/store/stored/stored-record';
import { type BeautySession, createBeautySession } from './create-beauty-session';
import { readBeautySettings } from './settings';

const AdvancedBeautyPanel = lazy(() =>
  keepLoading(() => import('./AdvancedBeautyPanel')).then((part) => ({ default: part.AdvancedBeautyPanel })),
);

const record = storedRecord({
  key: 'tencent-beauty.a1-03.settings.v1',
  lifetime: 'device',
  read: readBeautySettings,
});

const SessionContext = createContext<BeautySession | null>(null);

/** Around a host's pages: where the device can do more than the live SDK, its panel takes the usual one's place. */
export function TencentBeautyProvider({ children }: { children: ReactNode }) {
  const [session] = useState(
    () => cameraBeauty && createBeautySession({ clock: systemClock, camera: cameraBeauty, record }),
  );
  useEffect(() => () => session?.dispose(), [session]);
  return (
    <SessionContext value={session}>
      <BeautyPanelExtensionProvider value={session && BeautyExtension}>
        {children}
      </BeautyPanelExtensionProvider>
    </SessionContext>
  );
}

/** The camera has its beauty for as long as a page has the panel, open or not. */
const BeautyExtension: BeautyPanelExtension = ({ visible, onClose, fallback }) => {
  const session = use(SessionContext) as BeautySession;
  const isReady = useStore(session.store, ({ phase }) => phase.name === 'ready');
  useEffect(() => session.hold(), [session]);
  if (!isReady) return fallback;
  return (
    <Suspense fallback={null}>
      <AdvancedBeautyPanel session={session} visible={visible} onClose={onClose} />
    </Suspense>
  );
};
