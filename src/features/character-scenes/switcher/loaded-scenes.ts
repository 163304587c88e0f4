import type { ChatRoleId } from '@orlavo/shared-types/chat';

/** What a switcher knows of its scenes. */
export interface LoadedScenes {
  // In the order in which they became ready.
  ready: readonly ChatRoleId[];
  shown: ChatRoleId | null;
  // Loaded ahead of use.
  prewarmed: ChatRoleId | null;
  // Has been, since the first warning: from then on only the scene on the screen is kept.
  isMemoryShort: boolean;
}

export const NO_SCENES: LoadedScenes = { ready: [], shown: null, prewarmed: null, isMemoryShort: false };

type SceneEvent =
  | { type: 'ready' | 'shown' | 'prewarm'; roleId: ChatRoleId }
  | { type: 'memory-warning'; visible: ChatRoleId | null };

export function afterEvent(scenes: LoadedScenes, event: SceneEvent): LoadedScenes {
  const { ready, isMemoryShort } = scenes;
  switch (event.type) {
    case 'ready':
      if (ready.includes(event.roleId)) return scenes;
      return { ...scenes, ready: isMemoryShort ? [event.roleId] : [...ready, event.roleId] };
    case 'shown':
      return { ...scenes, shown: event.roleId };
    case 'prewarm':
      return { ...scenes, prewarmed: event.roleId };
    case 'memory-warning':
      return {
        ...scenes,
        ready: ready.filter((roleId) => roleId === event.visible),
        prewarmed: null,
        isMemoryShort: true,
      };
  }
}

/** The wanted scene once it is ready, and until then the one before it. */
export const visibleRole = ({ ready, shown }: LoadedScenes, wanted: ChatRoleId): ChatRoleId | null =>
  ready.includes(wanted) ? wanted : shown;

export function mountedRoles(scenes: LoadedScenes, wanted: ChatRoleId, isActive: boolean): ChatRoleId[] {
  const { ready, prewarmed, isMemoryShort } = scenes;
  const visible = visibleRole(scenes, wanted);
  const isAhead = isActive && ready.includes(wanted) && !isMemoryShort;
  return [
    ...new Set([
      ...ready,
      ...(visible ? [visible] : []),
      wanted,
      ...(isAhead && prewarmed ? [prewarmed] : []),
    ]),
  ];
}

/** The scene to load ahead of use: one at a time, and only beside a scene that is shown and moves. */
export function roleToPrewarm(
  { ready, prewarmed, isMemoryShort }: LoadedScenes,
  roles: readonly ChatRoleId[],
  wanted: ChatRoleId,
): ChatRoleId | undefined {
  if (isMemoryShort || !ready.includes(wanted)) return;
  if (prewarmed && !ready.includes(prewarmed)) return;
  return roles.find((roleId) => !ready.includes(roleId));
}
