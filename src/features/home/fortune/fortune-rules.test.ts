/*
 * Checks by example how a profile becomes a request and how completed tasks raise the scores. Both
 * functions are called with plain values, and nothing is mocked.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { expect, test } from 'vitest';
import { buildBaziYunshiPayload } from './fortune-requests';
import { deriveFortuneTaskAdjustedScores } from './scores';

/**
 * The null longitude leaves half a position, so the expected body has neither coordinate.
 */
const born = (birthTime: string) =>
  ({
    name: 'Wei',
    gender: 'male',
    birthTime,
    birthPlace: { address: 'Ipoh', latitude: 4.6, longitude: null },
  }) as unknown as UserProfile;

test('asks with the wall clock of the birth, 1 for a man, and no half of a position', () => {
  expect(buildBaziYunshiPayload(born('1990-05-01T08:30Z'), 'ms')).toEqual({
    name: 'Wei',
    sex: 1,
    year: 1990,
    month: 5,
    day: 1,
    hours: 8,
    minute: 30,
    timezone: '+00:00',
    city: 'Ipoh',
    lang: 'ms',
  });
  // The seconds make this birth time unreadable.
  expect(() => buildBaziYunshiPayload(born('1990-05-01T08:30:00+08:00'), 'ms')).toThrow(
    'precise to the minute',
  );
});

test('raises the scores by the tasks that are done, up to 100', () => {
  const tasks = [
    { dimension: 'love', points: 3, completed: true },
    { dimension: 'love', points: 2, completed: true },
    { dimension: 'health', points: 5, completed: true },
    { dimension: 'career', points: 5, completed: false },
  ] as const;
  // Love is 90 + 3 + 2 = 95, and health is 98 + 5 = 103, cut to 100. The open career task adds
  // nothing. Three tasks are done, so the whole is 80 + 3 = 83.
  expect(
    deriveFortuneTaskAdjustedScores({ love: 90, health: 98, career: 70, wealth: 60 }, 80, { tasks }),
  ).toEqual({
    metrics: { love: 95, health: 100, career: 70, wealth: 60 },
    overallScore: 83,
  });
});
