export { CharacterAvatarStack } from './CharacterAvatarStack';
export { CharacterGreetingPortrait } from './CharacterGreetingPortrait';
export { CharacterPortrait } from './CharacterPortrait';
