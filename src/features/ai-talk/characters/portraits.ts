export { CharacterAvatarStack } from './CharacterAvatarStack';
export { CharacterGreetingPortrait } from './CharacterGreetingPortrait';
export { CharacterPortrait } from './CharacterPortrait';
export { CHAT_CHARACTER_ORDER, CHAT_CHARACTERS } from './characters';
