/*
 * Plays events through `afterEvent` and checks which scenes are then visible, mounted or next to
 * be loaded. The state is a plain value, so each test feeds the result of one event into the next
 * without rendering anything.
 */
import { type ChatRoleId, chatRoleIdSchema } from '@orlavo/shared-types/chat';
import { expect, it } from 'vitest';
import {
  afterEvent,
  type LoadedScenes,
  mountedRoles,
  NO_SCENES,
  roleToPrewarm,
  visibleRole,
} from './loaded-scenes';

/**
 * A scene is noted as ready before it is shown, the order in which `CharacterScene` sends the two
 * events.
 */
const show = (scenes: LoadedScenes, roleId: ChatRoleId) =>
  afterEvent(afterEvent(scenes, { type: 'ready', roleId }), { type: 'shown', roleId });

it('keeps the last scene until the next is ready, and both from then on', () => {
  const first = show(NO_SCENES, 'orlavo');
  expect(visibleRole(first, 'bazi')).toBe('orlavo');
  expect(mountedRoles(first, 'bazi', true)).toEqual(['orlavo', 'bazi']);

  const second = show(first, 'bazi');
  expect(visibleRole(second, 'bazi')).toBe('bazi');
  expect(visibleRole(second, 'orlavo')).toBe('orlavo');
  // The order is that of becoming ready, not of being wanted, so going back to a scene doesn't
  // reorder the mounted layers.
  expect(mountedRoles(second, 'orlavo', true)).toEqual(['orlavo', 'bazi']);
});

it('loads the other scenes ahead, one after another', () => {
  let scenes = show(NO_SCENES, 'zodiac');
  const order: ChatRoleId[] = [];
  for (;;) {
    const roleId = roleToPrewarm(scenes, chatRoleIdSchema.options, 'zodiac');
    if (!roleId) break;
    scenes = afterEvent(scenes, { type: 'prewarm', roleId });
    // Until the scene being loaded ahead is ready, no other is offered. The `ready` event below is
    // what lets the loop go on.
    expect(roleToPrewarm(scenes, chatRoleIdSchema.options, 'zodiac')).toBeUndefined();
    expect(mountedRoles(scenes, 'zodiac', true)).toContain(roleId);
    order.push(roleId);
    scenes = afterEvent(scenes, { type: 'ready', roleId });
  }
  expect(order).toEqual(['orlavo', 'tarot', 'vedic', 'bazi']);
});

it('drops what is hidden when memory is short, and keeps one scene at a time from then on', () => {
  let scenes = show(show(NO_SCENES, 'orlavo'), 'tarot');
  scenes = afterEvent(scenes, { type: 'prewarm', roleId: 'vedic' });
  scenes = afterEvent(scenes, { type: 'memory-warning', visible: 'tarot' });
  expect(mountedRoles(scenes, 'tarot', true)).toEqual(['tarot']);
  expect(roleToPrewarm(scenes, chatRoleIdSchema.options, 'tarot')).toBeUndefined();

  // Even with memory short two scenes are mounted during a change, because the old one has to
  // cover the wait. Once `bazi` is ready it replaces the whole `ready` list.
  expect(mountedRoles(scenes, 'bazi', true)).toEqual(['tarot', 'bazi']);
  expect(mountedRoles(show(scenes, 'bazi'), 'bazi', true)).toEqual(['bazi']);
});
