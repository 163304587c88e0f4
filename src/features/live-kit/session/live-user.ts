/** Somebody in a live room, as the native side describes them. */
export interface LiveUser {
  userID: string;
  userName?: string;
  nickname?: string;
  avatarURL?: string;
}
