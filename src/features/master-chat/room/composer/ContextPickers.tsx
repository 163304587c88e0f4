import { ProfilePickers } from '@/features/ai-talk/public/profile-pickers';
import type { ContextChoice } from './use-context-choice';

export function ContextPickers({ choice }: { choice: ContextChoice }) {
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
    />
  );
}
