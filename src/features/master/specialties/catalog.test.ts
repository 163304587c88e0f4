/*
 * Runs the catalog builder and the resolver together on one disabled and one enabled specialty.
 */
import { expect, test } from 'vitest';
import { buildMasterSpecialtyCatalog, resolveMasterSpecialties } from './catalog';

test('offers only what is enabled, and still names what was stored', () => {
  const item = { enabled: true, sortOrder: 1, serviceScope: [] };
  const catalog = buildMasterSpecialtyCatalog(
    {
      items: [
        { ...item, id: 'tarot', legacyValue: 'Cards', enabled: false, labels: { en: 'Tarot', th: '' } },
        { ...item, id: 'bazi', legacyValue: 'Bazi', labels: {} },
      ],
    },
    'th',
  );
  expect(catalog.selectableItems.map(({ label }) => label)).toEqual(['Bazi']);
  // ' tarot ' is trimmed and matches by id, 'Cards' matches the same item by legacyValue, so Tarot
  // appears once. The sort orders tie, so 'bazi' comes before 'tarot' by id.
  expect(resolveMasterSpecialties(['gone', ' tarot ', 'Cards', ' ', 'Bazi'], catalog)).toMatchObject({
    items: [{ label: 'Bazi' }, { label: 'Tarot' }, { id: 'historical:gone', label: 'gone' }],
    unmappedValues: ['gone'],
  });
});
