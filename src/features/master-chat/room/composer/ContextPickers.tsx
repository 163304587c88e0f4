/*
 * Hands the state of a context choice to the shared profile pickers and wraps the room in them. An
 * open menu isn't a picker, so 'menu' goes down as null and only 'single' or 'pair' passes
 * through.
 */
import type { ReactNode } from 'react';
import { ProfilePickers } from '@/features/ai-talk/public/profile-pickers';
import type { ContextChoice } from './use-context-choice';

interface ContextPickersProps {
  choice: ContextChoice;
  /** The room, which they cover. */
  children: ReactNode;
}

export function ContextPickers({ choice, children }: ContextPickersProps) {
  const { opened, profiles, close, selectProfile, selectPair } = choice;
  return (
    <ProfilePickers
      draft={{
        picker: opened === 'menu' ? null : opened,
        choice: { profileIds: profiles.map(({ id }) => id) },
        closePicker: close,
        selectProfile,
        selectPair,
      }}
    >
      {children}
    </ProfilePickers>
  );
}
