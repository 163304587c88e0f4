import { createContext, type ReactNode, type RefObject, useContext, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { BlurTarget } from '../blur-target';
import { BlurTargetContext, useStandingTarget } from '../blur-target/context';
import { GestureRoot } from '../gesture-root';
import { StripBelow } from '../strip-below';
import { useIsPageInSight } from './page-modals';
import { useCloseOutOfView } from './scope';
import { SecondTapShield, touchesNoted, useRestWhenGone } from './second-tap';
import { touchesUnderPages } from './system-page';
import type { ModalLayerProps, ModalStageProps } from './types';
import { LayerWindow } from './window';

export { PageModals } from './page-modals';
export { ModalScope } from './scope';
export { withoutSecondTap } from './second-tap';
export type { ModalLayerProps } from './types';

interface Stage {
  pages?: RefObject<ViewInstance | null>;
  overlay?: ReactNode;
  // Windows are numbered as they open: the highest stands on top.
  topWindow?: number;
  setWindows?: (change: (open: number[]) => number[]) => void;
}

const StageContext = createContext<Stage>({});

export function ModalStage({ overlay, children }: ModalStageProps) {
  const [pages, ref] = useStandingTarget();
  const [windows, setWindows] = useState<number[]>([]);
  return (
    <StageContext value={{ pages, overlay, topWindow: Math.max(...windows), setWindows }}>
      <BlurTarget ref={ref} style={styles.fill} {...touchesUnderPages}>
        {children}
        <SecondTapShield />
      </BlurTarget>
      <BlurTargetContext value={pages}>{windows.length === 0 && overlay}</BlurTargetContext>
    </StageContext>
  );
}

export function ModalLayer({ visible, onRequestClose, animation = 'fade', children }: ModalLayerProps) {
  const isInSight = useIsPageInSight();
  useCloseOutOfView(visible, onRequestClose);
  useRestWhenGone(visible);
  return (
    <LayerWindow visible={visible && isInSight} onRequestClose={onRequestClose} animation={animation}>
      <ModalWindow>{children}</ModalWindow>
    </LayerWindow>
  );
}

let windowCount = 0;
let openWindows = 0;

/** React offers a touch in a window to the page that holds it as well. */
export const isPageUnderWindow = () => openWindows > 0;

// Nothing of the app's own window reaches into this one: neither its gesture root nor its overlay.
function ModalWindow({ children }: { children: ReactNode }) {
  const { pages, overlay, topWindow, setWindows } = useContext(StageContext);
  const [number] = useState(() => ++windowCount);

  useEffect(() => {
    setWindows?.((open) => [...open, number]);
    return () => setWindows?.((open) => open.filter((other) => other !== number));
  }, [setWindows, number]);
  useEffect(() => {
    openWindows++;
    return () => void openWindows--;
  }, []);

  return (
    <GestureRoot style={styles.fill}>
      <BlurTargetContext value={pages}>
        <StripBelow height={0}>
          <View style={styles.fill} {...touchesNoted}>
            {children}
          </View>
          <SecondTapShield />
          {topWindow === number && overlay}
        </StripBelow>
      </BlurTargetContext>
    </GestureRoot>
  );
}

// The system keeps its windows itself.
export const ModalLayerHost = (): null => null;

const styles = StyleSheet.create({ fill: { flex: 1 } });
