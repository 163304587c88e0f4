/*
 * Checks the rules that keep ids and legacy values of the specialties apart, the default paging of
 * the list of masters, and the amount that a withdrawal page must state. The catalogue cases are
 * built from pairs of id and legacy value, and their expected issues name the path and the
 * message.
 */
import { describe } from 'vitest';
import { checkRecords, type RecordCase } from '../testing/check-records';
import {
  getMasterWithdrawHomeResponseSchema,
  listAvailableMastersQuerySchema,
  masterSpecialtiesConfigSchema,
} from '.';

describe('specialties', () => {
  // The position in `pairs` becomes the sort order, so entries never share one. An empty list of
  // issues means that the catalogue must be accepted.
  const config = (
    what: string,
    pairs: [id: string, legacyValue: string][],
    issues: [string, string][],
  ): RecordCase => [
    what,
    masterSpecialtiesConfigSchema,
    {
      items: pairs.map(([id, legacyValue], sortOrder) => ({
        id,
        legacyValue,
        enabled: true,
        sortOrder,
        serviceScope: ['global'],
        labels: { en: id, th: '' },
      })),
    },
    issues.length ? { issues } : 'accepted',
  ];
  // An entry may use its own id as its legacy value; a clash counts only between different
  // entries. An id that occurs three times is reported on the second and third entry, not on the
  // first. When an id meets the value of another entry, the later of the two is reported, once:
  // with A/X before X/Y that is `items.1.id`.
  checkRecords([
    config(
      'each by its own name',
      [
        ['A', 'A'],
        ['B', 'B'],
      ],
      [],
    ),
    config(
      'an id three times',
      [
        ['A', 'X'],
        ['A', 'Y'],
        ['A', 'Z'],
      ],
      [
        ['items.1.id', 'Duplicate master specialty id: A'],
        ['items.2.id', 'Duplicate master specialty id: A'],
      ],
    ),
    config(
      'an id that is the value of another',
      [
        ['A', 'X'],
        ['X', 'Y'],
      ],
      [['items.1.id', 'Master specialty id X conflicts with another master specialty legacyValue']],
    ),
    config(
      'a value that is the id of another',
      [
        ['A', 'X'],
        ['B', 'A'],
      ],
      [['items.1.legacyValue', 'Master specialty legacyValue A conflicts with another master specialty id']],
    ),
  ]);
});

describe('masters', () => {
  // An empty query is filled with limit 20 and offset 0. The amount may be text such as '12.50',
  // but it may not be missing, so an unknown balance is not taken for zero.
  checkRecords([
    ['a first page', listAvailableMastersQuerySchema, {}, { gives: { limit: 20, offset: 0 } }],
    [
      'what may be withdrawn',
      getMasterWithdrawHomeResponseSchema,
      { home: { availableAmount: '12.50', bankAccounts: [] } },
      'accepted',
    ],
    ['an unknown amount', getMasterWithdrawHomeResponseSchema, { home: { bankAccounts: [] } }, 'refused'],
  ]);
});
