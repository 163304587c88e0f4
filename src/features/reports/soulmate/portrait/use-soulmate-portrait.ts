/*
 * Ties a portrait loader to the life of a component. A given `resultId` is loaded as soon as the
 * store is idle, and a change of subject or an unmount resets the loader, which in turn lets the
 * next load begin.
 */
import type { SoulmateTargetGender } from '@orlavo/shared-types/soulmate';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { whileAppActive } from '@/core/foreground';
import { createPortraitLoader } from './create-portrait-loader';
import { getSoulmatePortrait } from './soulmate.service';

/** `profileKey` changes with the profile's content. A `resultId` is loaded by itself. */
export function useSoulmatePortrait(
  profileId: string | undefined,
  profileKey: string,
  targetGender: SoulmateTargetGender,
  resultId: string | undefined,
  enabled = true,
) {
  // The initializer runs once, so the store and its functions keep their identity across renders
  // and are fit for effect dependencies.
  const [{ store, interrupt, ...operations }] = useState(() => createPortraitLoader(getSoulmatePortrait));
  const { loadResult, replay } = operations;
  const state = useStore(store);
  // One string for all four inputs, so the effect below compares them by content.
  const subject = JSON.stringify([profileId, profileKey, targetGender, resultId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was loaded for one subject ends with it
  useEffect(() => replay, [subject, replay]);

  useEffect(() => {
    if (!enabled) replay();
    else if (resultId && state.phase === 'idle') void loadResult(resultId);
  }, [enabled, resultId, state, loadResult, replay]);

  useEffect(() => whileAppActive(() => interrupt), [interrupt]);

  return { ...state, ...operations };
}

export type SoulmatePortraitHolder = ReturnType<typeof useSoulmatePortrait>;
