/*
 * Ties each chat role to the component that draws its scene, and takes the list of roles from the
 * same object, so the two can't differ.
 */
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { ComponentType } from 'react';
import { OrlavoLightScene } from '../light/OrlavoLightScene';
import { RazMagicScene } from '../raz/RazMagicScene';
import type { SceneProps } from '../stage/Scene';
import { TarotMagicScene } from '../tarot/TarotMagicScene';
import { ZizuduvaMagicScene } from '../zizuduva/ZizuduvaMagicScene';
import { ZozezurMagicScene } from '../zozezur/ZozezurMagicScene';

/** Also the order in which scenes are loaded ahead of use. */
export const ROLE_SCENES: Record<ChatRoleId, ComponentType<SceneProps>> = {
  orlavo: OrlavoLightScene,
  tarot: TarotMagicScene,
  vedic: RazMagicScene,
  zodiac: ZozezurMagicScene,
  bazi: ZizuduvaMagicScene,
};

/**
 * String keys come out in the order they are written, so moving an entry above changes what
 * `roleToPrewarm` finds first.
 */
export const SCENE_ROLES = Object.keys(ROLE_SCENES) as ChatRoleId[];
