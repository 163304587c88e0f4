/**
 * Lists emoji in groups, each with an id. A group is written as one string and split at single
 * spaces, so a doubled space would add an empty entry.
 */
const groupOf = (emoji: string) => emoji.split(' ');

/** What people send in a room, by subject. */
export const EMOJI_GROUPS = [
  {
    id: 'smileys',
    emoji: groupOf(
      '😀 😁 😂 🤣 😊 😇 🙂 😉 😍 🥰 😘 😋 😜 🤪 🤗 🤭 🤔 🤩 🥳 😎 😏 😴 😌 😅 😮 😳 🥺 😢 😭 😤 😡 🤯 😱 🙄 😬 🤐',
    ),
  },
  {
    id: 'gestures',
    emoji: groupOf('👍 👎 👏 🙌 🙏 👋 🤝 ✌️ 🤞 🤟 👌 💪 👀 🫶 🤲 ✋ 👇 👆'),
  },
  {
    id: 'hearts',
    emoji: groupOf('❤️ 🧡 💛 💚 💙 💜 🤍 💖 💗 💓 💞 💘 💝 💔 😻 🌹 💐 💋'),
  },
  {
    id: 'things',
    emoji: groupOf('🔮 ✨ 🌟 ⭐ 🌙 🌞 🌈 🪐 ☄️ 🔥 🎉 🎁 🎂 🎶 🎤 🎧 🍀 🌸 🧿 🕯️ 🐇 🐉 🐯 🐒 💯 💰 🍵 🍜 ☕ 🏆'),
  },
];
