export const media = {
  media: { unavailable: 'This phone can’t play the room’s sound or picture.' },
};
