import type { FortuneMetrics } from './fortune-payload';

const within100 = (score: number) => Math.min(100, Math.max(0, score));

export const clampScore = (score: number) => within100(Math.round(score));

/** As much of today's task package as raises scores. */
export interface ScoredTasks {
  tasks: readonly { dimension: keyof FortuneMetrics; points: number; completed: boolean }[];
}

/** Each completed task adds its points to its dimension, and one to the whole. */
export function deriveFortuneTaskAdjustedScores(
  metrics: FortuneMetrics,
  overallScore: number,
  fortuneTaskPackage?: ScoredTasks | null,
): { metrics: FortuneMetrics; overallScore: number } {
  const done = fortuneTaskPackage?.tasks.filter(({ completed }) => completed) ?? [];
  const raise = (dimension: keyof FortuneMetrics) =>
    within100(
      done.reduce((sum, task) => sum + (task.dimension === dimension ? task.points : 0), metrics[dimension]),
    );
  return {
    metrics: {
      love: raise('love'),
      career: raise('career'),
      wealth: raise('wealth'),
      health: raise('health'),
    },
    overallScore: within100(overallScore + done.length),
  };
}
