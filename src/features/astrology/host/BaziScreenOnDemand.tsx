/*
 * Loads the bazi screen's code on first use and shows a loading state until it arrives. The loaded
 * component is remembered for the module's lifetime, so a later mount renders it at once.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import type { BaziHostResume } from '@/features/bazi/public/tabs';
import type { HostPanelProps } from '@/features/charts/public/host-panel';
import { AppBackground } from '@/ui/look/AppBackground';
import { Loading } from '@/ui/states/Loading';

type BaziScreenProps = HostPanelProps<BaziHostResume>;

let loadedScreen: ComponentType<BaziScreenProps> | undefined;

// The western charts don't wait for the code of the bazi charts.
export function BaziScreenOnDemand(props: BaziScreenProps) {
  // React calls a function given to useState. The component is itself a function, so it is wrapped
  // to be stored and not called.
  const [BaziScreen, setScreen] = useState(() => loadedScreen);

  useEffect(() => {
    void keepLoading(() => import('@/features/bazi/public/screen')).then((module) => {
      loadedScreen = module.BaziScreen;
      // Wrapped for the same reason: a bare function would be run as a state updater.
      setScreen(() => loadedScreen);
    });
  }, []);

  return BaziScreen ? (
    <BaziScreen {...props} />
  ) : (
    <AppBackground>
      <Loading />
    </AppBackground>
  );
}
