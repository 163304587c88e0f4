import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useCallback, useEffect, useLayoutEffect, useReducer } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whenIdle } from '@/platform/idle';
import { isMemoryShort, subscribeMemoryWarning } from '@/platform/memory-warning';
import { STAGE_HEIGHT, STAGE_WIDTH } from '../stage/stage';
import { afterEvent, mountedRoles, NO_SCENES, roleToPrewarm, visibleRole } from './loaded-scenes';
import { SCENE_ROLES } from './role-scenes';
import { SceneLayer } from './SceneLayer';

interface CharacterSceneProps {
  roleId: ChatRoleId;
  // The wanted scene may move and take touches.
  active: boolean;
  width?: number;
  style?: StyleProp<ViewStyle>;
  // Loads the scenes of the other characters ahead of use.
  prewarm?: boolean;
  // Told whether the wanted scene is on the screen.
  onReadyChange?: (isReady: boolean) => void;
}

/** The scene of a character. When another is wanted, the last one stays until the next can be shown. */
export function CharacterScene({
  roleId,
  active,
  width = STAGE_WIDTH,
  style,
  prewarm = true,
  onReadyChange,
}: CharacterSceneProps) {
  const [scenes, note] = useReducer(afterEvent, { ...NO_SCENES, isMemoryShort });
  const isReady = scenes.ready.includes(roleId);
  const visible = visibleRole(scenes, roleId);
  const next = prewarm && active ? roleToPrewarm(scenes, SCENE_ROLES, roleId) : undefined;
  const noteReady = useCallback((readyRole: ChatRoleId) => note({ type: 'ready', roleId: readyRole }), []);

  useLayoutEffect(() => {
    if (isReady) note({ type: 'shown', roleId });
  }, [isReady, roleId]);

  useEffect(() => {
    onReadyChange?.(isReady);
    return () => onReadyChange?.(false);
  }, [isReady, onReadyChange]);

  useEffect(() => (next ? whenIdle(() => note({ type: 'prewarm', roleId: next })) : undefined), [next]);

  useEffect(() => subscribeMemoryWarning(() => note({ type: 'memory-warning', visible })), [visible]);

  return (
    <View style={[style, styles.room, { width, height: (STAGE_HEIGHT * width) / STAGE_WIDTH }]}>
      {mountedRoles(scenes, roleId, active).map((mounted) => (
        <SceneLayer
          key={mounted}
          roleId={mounted}
          visible={mounted === visible}
          active={active && mounted === roleId && mounted === visible}
          onReady={noteReady}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
});
