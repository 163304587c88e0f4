import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { loadDrawingEngine } from '@/platform/drawing';
import { useReducedMotion } from '@/platform/reduced-motion';
import { Boundary } from '@/ui/states/Boundary';
import type { PictureSource } from './picture-source';
import { Stage } from './Stage';
import { type StillPicture, StillPictures } from './StillPictures';
import { fitStage, type Size, type StageFit } from './stage';

export interface SceneProps {
  // Moves and takes touches.
  active?: boolean;
  // All that the scene needs to be shown has loaded.
  onReady?: () => void;
  // In place of the system's setting.
  reducedMotion?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What the moving form of a scene is given, beside the scene's own pictures. */
export interface LivingSceneProps {
  active: boolean;
  reducedMotion: boolean;
  fit: StageFit;
  // Its drawing covers the still pictures, except for those of the ground.
  onCovered: () => void;
}

export interface SceneDefinition<Pictures> {
  testID: string;
  color: string;
  stage: Size;
  pictures: (sources: Pictures) => readonly StillPicture[];
  load: () => Promise<{ default: ComponentType<LivingSceneProps & Pictures> }>;
}

/**
 * A scene begins as plain pictures. Once they are there and the scene is in use, the drawing engine and the scene's
 * moving form are loaded and take over; where they can't, the pictures stay.
 */
export function Scene<Pictures extends object>({
  scene,
  sources,
  active = true,
  onReady,
  reducedMotion,
  style,
  testID = scene.testID,
}: SceneProps & { scene: SceneDefinition<Pictures>; sources: Pictures }) {
  const { color, stage, load } = scene;
  const isMotionReduced = useReducedMotion();
  const [room, setRoom] = useState(stage);
  const fit = useMemo(() => fitStage(room, stage), [room, stage]);
  const [loaded, setLoaded] = useState<ReadonlySet<PictureSource>>(new Set());
  const [isCovered, setCovered] = useState(false);

  const pictures = scene.pictures(sources);
  const isReady = pictures.every(({ awaited, source }) => !awaited || loaded.has(source));
  const Living = useOnDemand(load, active && isReady);

  useEffect(() => {
    if (isReady) onReady?.();
  }, [isReady, onReady]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setRoom((last) => (last.width === width && last.height === height ? last : { width, height }));
  };

  return (
    <View testID={testID} onLayout={measure} style={[styles.scene, { backgroundColor: color }, style]}>
      <Stage fit={fit}>
        <StillPictures
          pictures={isCovered ? pictures.filter(({ isGround }) => isGround) : pictures}
          onPicture={(source) => setLoaded((last) => new Set(last).add(source))}
        />
      </Stage>
      {Living && (
        <Boundary onFail={() => setCovered(false)}>
          <Living
            {...sources}
            active={active}
            reducedMotion={reducedMotion ?? isMotionReduced}
            fit={fit}
            onCovered={() => setCovered(true)}
          />
        </Boundary>
      )}
    </View>
  );
}

function useOnDemand<Props>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  isWanted: boolean,
): ComponentType<Props> | undefined {
  const [Loaded, setLoaded] = useState<ComponentType<Props>>();
  useEffect(() => {
    if (!isWanted || Loaded) return;
    let isHere = true;
    loadDrawingEngine()
      .then((canDraw) => (canDraw ? load() : undefined))
      .then((module) => {
        if (module && isHere) setLoaded(() => module.default);
      })
      .catch(() => undefined);
    return () => {
      isHere = false;
    };
  }, [isWanted, Loaded, load]);
  return Loaded;
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
});
