import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import type { Person } from '../people/person';

/** By master, the newest first. */
export const REVIEWS: Record<string, [by: Person, rating: number, comment: string][]> = {
  chen: [
    [
      MEI,
      5,
      'He told me to wait until autumn before changing jobs, and explained why. No mystery, no pressure.',
    ],
    [ARIF, 4.5, 'Blunt, in the way a good uncle is. I moved my desk.'],
    [LINH, 5, 'The first time anybody made my chart make sense to me.'],
    [PUTRI, 5, 'Patient with all my questions, even the third time round.'],
  ],
  mali: [
    [PLOY, 5, 'I asked about him and we ended up talking about me. Exactly what I needed.'],
    [PUTRI, 4.5, 'Warm and quick. Worth the wait.'],
    [MEI, 5, 'Her one small thing for the week really helped.'],
  ],
  aisyah: [
    [ARIF, 5, 'Like talking to a wise older sister. I finally sent that application.'],
    [DARA, 4.5, 'Clear words, no jargon.'],
  ],
  minh: [
    [LINH, 5, 'He chose the day for our café. It didn’t even rain.'],
    [MEI, 4.5, 'Thorough. Catch him in the morning.'],
  ],
  wulan: [
    [PUTRI, 5, 'The same dream for years, and after one talk I understood it.'],
    [PLOY, 5, 'Such a gentle voice. I slept well that night.'],
  ],
  ravi: [
    [DARA, 4.5, 'Three names for my shop, each with its reasons. Very tidy.'],
    [ARIF, 4.5, 'He really does show his working.'],
  ],
  su: [
    [MEI, 5, 'She described our arguments as if she had been in the kitchen.'],
    [LINH, 4.5, 'Scholarly and kind.'],
  ],
  sopheak: [[DARA, 3.5, 'A lovely reading, once I had reached him.']],
};
