/*
 * Checks two layers of analysis rules: the refinement that joins fortune modes to analyses, and
 * the schemas for creating an analysis and for its operation. The first part wraps the refinement
 * in a small schema of its own, so the issues come from the rules alone. Both parts compare exact
 * paths and messages, and therefore change together with the wording of the rules.
 */
import { describe } from 'vitest';
import { z } from 'zod';
import { checkRecords, type RecordCase } from '../testing/check-records';
import {
  chatAnalysisModeSchema,
  chatDialogueAnalysisCreateRequestSchema,
  chatDialogueAnalysisOperationSchema,
  chatFortuneModeSchema,
  validateFortuneModeAndProfileCardinality,
} from '.';

const id = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';
const tarot = { spreadId: 3, topicId: 1 };

describe('fortune modes and their analyses', () => {
  // The tarot fields are unknown and optional here, so a missing or surplus one gets past the
  // shape and reaches the refinement.
  const schema = z
    .object({
      fortuneMode: chatFortuneModeSchema,
      mode: chatAnalysisModeSchema,
      profileIds: z.array(z.string()),
      tarot: z.unknown().optional(),
      tarotUsageOperationId: z.unknown().optional(),
    })
    .superRefine(validateFortuneModeAndProfileCardinality);
  // Builds the title from the input, so a row needs no name of its own. An empty list of issues
  // means that the input must be accepted.
  const row = (
    fortuneMode: string,
    mode: string,
    profileIds: string[],
    more: object,
    issues: [string, string][],
  ): RecordCase => [
    `${fortuneMode}, ${mode}, ${profileIds.length} profiles`,
    schema,
    { fortuneMode, mode, profileIds, ...more },
    issues.length ? { issues } : 'accepted',
  ];
  // Rows are chosen to break one rule each where possible. ['a', 'a'] has the right length for
  // 'synastry', so only the duplicate is reported, and 'natal' with one profile has the right
  // count but the wrong fortune mode. The tarot row breaks two rules, and its issues are listed in
  // the order in which the refinement adds them.
  checkRecords([
    row('zodiac', 'synastry', ['a', 'b'], {}, []),
    row('tarot', 'tarot-reading', [], { tarot }, []),
    row('eastern-fortune-telling', 'natal', ['a'], {}, [
      ['mode', 'eastern-fortune-telling mode only supports birth-cal, paipan, liupan, and hepan'],
    ]),
    row('zodiac', 'synastry', ['a', 'a'], {}, [['profileIds', 'profileIds must not contain duplicates']]),
    row('zodiac', 'synastry', ['a'], {}, [['profileIds', 'synastry mode requires exactly 2 profiles']]),
    row('tarot', 'tarot-reading', ['a'], {}, [
      ['tarot', 'tarot mode requires a Tarot selection'],
      ['profileIds', 'tarot-reading mode requires no profiles'],
    ]),
    row('vedic', 'vedic-reading', ['a'], { tarotUsageOperationId: id }, [
      ['tarotUsageOperationId', 'Tarot usage operation is only valid for tarot mode'],
    ]),
  ]);
});

describe('requests of an analysis', () => {
  const schema = chatDialogueAnalysisCreateRequestSchema;
  // Lacks a mode on purpose: each row adds its own mode and the fields that go with it.
  const request = { operationId: id, expectedRevision: 0, timeZone: 'GMT+08:00', locale: 'en' };
  const targetDate = '2026-01-01T12:00:00+08:00';
  // One issue covers both a missing profile and a repeated one, unlike the refinement above, which
  // words them separately.
  const profiles: [string, string] = ['profileIds', 'Mode requires distinct ordered profiles'];
  // The accepted rows show what a mode needs: a transit takes one profile and a target date, a
  // draw takes a selection and a question. The refused rows remove or add one thing, such as a
  // target date on a 'natal' chart. The last row gives `analysis` as null, not missing, so the
  // refusal comes from the 'ready' status and not from an absent key.
  checkRecords([
    ['a transit', schema, { ...request, mode: 'transit', profileIds: ['a'], targetDate }, 'accepted'],
    [
      'a natal chart of another day',
      schema,
      { ...request, mode: 'natal', profileIds: ['a'], targetDate },
      { issues: [['targetDate', 'Mode has no target date']] },
    ],
    ['a chart of nobody', schema, { ...request, mode: 'natal' }, { issues: [profiles] }],
    ['a pair of one', schema, { ...request, mode: 'hepan', profileIds: ['a', 'a'] }, { issues: [profiles] }],
    ['a draw', schema, { ...request, mode: 'tarot-reading', tarot, question: 'Will it?' }, 'accepted'],
    [
      'a draw without a question',
      schema,
      { ...request, mode: 'tarot-reading', tarot },
      { issues: [['tarot', 'Tarot requires selection and question']] },
    ],
    [
      'a ready operation without its analysis',
      chatDialogueAnalysisOperationSchema,
      {
        operationId: id,
        mode: 'natal',
        status: 'ready',
        revision: 1,
        analysis: null,
        readingId: null,
        reading: null,
        retryable: false,
      },
      { issues: [['analysis', 'Ready operation requires an analysis']] },
    ],
  ]);
});
