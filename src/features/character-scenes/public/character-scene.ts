export { CharacterScene } from '../switcher/CharacterScene';
