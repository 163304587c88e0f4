/*
 * Shows the chosen room access in a row, and opens a sheet to change it. Whether the sheet is open
 * is kept here, the access itself by the caller.
 */
import { useState } from 'react';
import { isRoomAccessValid, type RoomAccess } from '@/features/rooms/public/access';
import { RoomAccessRow, RoomAccessSheet } from '@/features/rooms/public/access-fields';

interface LiveRoomAccessFieldsProps {
  value: RoomAccess;
  disabled?: boolean;
  onChange: (access: RoomAccess) => void;
}

/** Who may enter the room that is about to go live. */
export function LiveRoomAccessFields({ value, disabled = false, onChange }: LiveRoomAccessFieldsProps) {
  const [isOpen, setOpen] = useState(false);
  // An invalid access from the sheet is dropped without a message, so the caller only ever
  // receives valid ones.
  return (
    <>
      <RoomAccessRow isOverPicture value={value} disabled={disabled} onPress={() => setOpen(true)} />
      <RoomAccessSheet
        onDark
        visible={isOpen}
        value={value}
        onSave={(access) => isRoomAccessValid(access) && onChange(access)}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
