/*
 * Mounts one role's scene over its whole parent and passes the role to `onReady` once the scene
 * can be seen. The scene's own report sets `isReady`, which starts the wait for that. While
 * another scene is visible this one stays mounted at opacity 0, so it can load, but takes no
 * touches and is hidden from screen readers.
 */
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { memo, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROLE_SCENES } from './role-scenes';

interface SceneLayerProps {
  roleId: ChatRoleId;
  active: boolean;
  visible: boolean;
  onReady: (roleId: ChatRoleId) => void;
}

export const SceneLayer = memo(({ roleId, active, visible, onReady }: SceneLayerProps) => {
  const Scene = ROLE_SCENES[roleId];
  const [isReady, setReady] = useState(false);
  const noteReady = useCallback(() => setReady(true), []);

  // Two frames later the scene has drawn its first picture.
  useEffect(() => {
    if (!isReady) return;
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => onReady(roleId));
    });
    // `frame` holds the request still pending, so unmounting in either wait cancels the report.
    return () => cancelAnimationFrame(frame);
  }, [isReady, roleId, onReady]);

  return (
    <View
      aria-hidden={!visible}
      importantForAccessibility={visible ? 'auto' : 'no-hide-descendants'}
      style={[StyleSheet.absoluteFill, !visible && styles.hidden]}
    >
      <Scene active={active} onReady={noteReady} testID={`talk-home-scene-${roleId}`} />
    </View>
  );
});

const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
});
