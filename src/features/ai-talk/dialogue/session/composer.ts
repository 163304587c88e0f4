const MIN_HEIGHT = 26;
const MAX_HEIGHT = 140;
const EXPANDED_ABOVE = 30;

/** What is being written. It outlives the session, so that another conversation finds it again. */
export interface ComposerDraft {
  text: string;
  height: number;
  /** Counts the edits. */
  revision: number;
}

export const newComposerDraft = (): ComposerDraft => ({ text: '', height: MIN_HEIGHT, revision: 0 });

export const isExpanded = ({ height }: Pick<ComposerDraft, 'height'>): boolean => height > EXPANDED_ABOVE;

export const clampInputHeight = (height: number): number =>
  Math.min(Math.max(height, MIN_HEIGHT), MAX_HEIGHT);

export type Composer = ReturnType<typeof createComposer>;

export function createComposer(draft: ComposerDraft, onChange: () => void) {
  function setText(text: string) {
    draft.revision += 1;
    draft.text = text;
    onChange();
  }

  return {
    draft: draft as Readonly<ComposerDraft>,
    setText,
    setHeight(height: number) {
      const next = clampInputHeight(height);
      if (next === draft.height) return;
      draft.height = next;
      onChange();
    },
    /** Empties the composer, unless somebody has gone on writing since that edit. */
    clear(revision: number | undefined) {
      if (revision !== draft.revision) return;
      draft.height = MIN_HEIGHT;
      setText('');
    },
  };
}
