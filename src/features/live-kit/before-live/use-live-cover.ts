/*
 * Holds the cover of a coming live and offers one way to change it: the caller's own picker where
 * there is one, otherwise the presets. A choice from either goes through one function, which shows
 * it and tells the caller.
 */
import { useState } from 'react';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { say } from '../toasts';
import { DEFAULT_COVER_URL } from './covers';
import { useGiven } from './use-given';

interface LiveCoverOptions {
  coverURL?: string;
  hasPresets: boolean;
  onSelectCover?: () => Promise<string | null | undefined>;
  onEditCover?: (url: string) => void;
  isShown: () => boolean;
}

export function useLiveCover(options: LiveCoverOptions) {
  const { coverURL = '', hasPresets, onSelectCover, onEditCover, isShown } = options;
  // A later non-empty coverURL replaces even a cover chosen here.
  const [url, setUrl] = useGiven(coverURL, hasPresets ? DEFAULT_COVER_URL : '');
  const [isChoosingPreset, setChoosingPreset] = useState(false);

  function edit(cover: string) {
    setUrl(cover);
    onEditCover?.(cover);
  }

  const selection = useAsyncSingleFlight(async () => {
    try {
      const cover = await onSelectCover?.();
      // An empty answer keeps the present cover, and one that arrives when the screen is no longer
      // shown is dropped.
      if (cover && isShown()) edit(cover);
    } catch {
      if (isShown()) say('toast.operationFailed');
    }
  });

  function change() {
    if (onSelectCover) return void selection.run();
    setChoosingPreset(true);
    // Reports the cover already shown, so the caller knows of a default even if the presets close
    // without a choice.
    if (url) onEditCover?.(url);
  }

  return {
    url,
    isSelecting: selection.isRunning,
    /** Absent where there is nothing to choose. */
    change: onSelectCover || hasPresets ? change : undefined,
    isChoosingPreset,
    choosePreset(preset: string) {
      edit(preset);
      setChoosingPreset(false);
    },
    closePresets: () => setChoosingPreset(false),
  };
}
