/**
 * Three components that accept a room's details and render nothing, whatever they are given.
 */
interface RoomGiftsProps {
  roomId: string;
}

export function GiftButton(_props: RoomGiftsProps & { testID?: string }) {
  return null;
}

export function GiftSheetHost(_props: RoomGiftsProps) {
  return null;
}

export function GiftRealtimeBridge(_props: { roomId: string | null }) {
  return null;
}
