export { computeZodiacSignFromBirthDate } from '../labels/zodiac-sign';
