/*
 * Computes new settings from old ones without changing those it is given. Strengths and the list
 * of active ids are kept apart, so an item that is switched off keeps its strength for the next
 * time. Selecting, setting a value and reading stored settings all pass through selectBeautyItem,
 * which keeps exclusive items from being on together. The session compares settings by identity to
 * skip needless work, so an unchanged result must be the same object.
 */
import { isRecord } from '@/core/is-record';
import type { BeautyEffect } from '@/platform/camera-beauty';
import {
  type BeautyCategoryId,
  type BeautyItem,
  beautyCatalog,
  beautyItems,
  beautyLeaves,
  exclusivePeers,
} from './catalog';

/** What a host has chosen. Where an operation changes nothing, it gives the very same settings. */
export interface BeautySettings {
  /**
   * Stored settings with any other version are dropped for the defaults.
   */
  version: 1;
  /**
   * By item id, for items that are off as well.
   */
  values: Record<string, number>;
  /** In the order in which their effects are applied. */
  activeIds: string[];
}

/**
 * Makes fresh objects at each call, which readBeautySettings needs because it writes into the
 * values.
 */
export const defaultBeautySettings = (): BeautySettings => ({
  version: 1,
  values: Object.fromEntries(beautyLeaves.map(({ id, effect }) => [id, effect.effectValue])),
  activeIds: beautyLeaves.filter((item) => item.isOnByDefault).map(({ id }) => id),
});

/**
 * From 0 to 100, 104.6 becomes 100 and 42.4 becomes 42. NaN would pass through, so callers check
 * for finite numbers first.
 */
const clamp = ({ minimum, maximum }: BeautyItem, value: number) =>
  Math.round(Math.min(maximum, Math.max(minimum, value)));

/**
 * Order counts as a difference, since effects are applied in it.
 */
const withActive = (settings: BeautySettings, activeIds: string[]): BeautySettings =>
  activeIds.length === settings.activeIds.length &&
  activeIds.every((id, index) => id === settings.activeIds[index])
    ? settings
    : { ...settings, activeIds };

export function clearBeautyCategory(settings: BeautySettings, category: BeautyCategoryId): BeautySettings {
  const remaining = settings.activeIds.filter((id) => beautyItems.get(id)?.category !== category);
  return withActive(settings, remaining);
}

/** Switches an item on, and off whatever it excludes. A group has nothing to switch. */
export function selectBeautyItem(settings: BeautySettings, item: BeautyItem): BeautySettings {
  if (item.children.length > 0) return settings;
  // What has neither children nor an effect is the off entry of its category.
  if (!item.effect) return clearBeautyCategory(settings, item.category);
  const excluded = new Set(exclusivePeers(item).map(({ id }) => id));
  // The peers include the item itself, which would otherwise lose its place in the order.
  excluded.delete(item.id);
  const remaining = settings.activeIds.filter((id) => !excluded.has(id));
  // An item already on stays where it is, and a new one goes last. Choosing texture while young is
  // on drops beauty.3.0 and appends beauty.3.1.
  return withActive(settings, remaining.includes(item.id) ? remaining : [...remaining, item.id]);
}

export function setBeautyValue(settings: BeautySettings, item: BeautyItem, value: number): BeautySettings {
  if (!item.effect || !Number.isFinite(value)) return settings;
  const selected = selectBeautyItem(settings, item);
  const next = clamp(item, value);
  // The strength is the same, but the item may just have been switched on.
  if (selected.values[item.id] === next) return selected;
  return { ...selected, values: { ...selected.values, [item.id]: next } };
}

/** Makes settings of whatever was stored. */
export function readBeautySettings(stored: unknown): BeautySettings {
  const settings = defaultBeautySettings();
  if (
    !isRecord(stored) ||
    stored.version !== 1 ||
    !isRecord(stored.values) ||
    !Array.isArray(stored.activeIds)
  )
    return settings;
  // Goes by the catalog and not by the stored keys, so unknown ids are dropped and missing values
  // keep their default.
  for (const item of beautyLeaves) {
    const value = stored.values[item.id];
    if (typeof value === 'number' && Number.isFinite(value)) settings.values[item.id] = clamp(item, value);
  }
  // Selecting one by one from an empty list removes duplicates and, of two exclusive items, keeps
  // the later.
  return stored.activeIds
    .map((id) => beautyItems.get(id))
    .filter((item) => item?.effect !== undefined)
    .reduce<BeautySettings>((chosen, item) => selectBeautyItem(chosen, item as BeautyItem), {
      ...settings,
      activeIds: [],
    });
}

/** Whether it can be seen. At 0 it can't, though it is on. */
export const isBeautyItemActive = ({ activeIds, values }: BeautySettings, item: BeautyItem): boolean =>
  item.children.length > 0
    ? item.children.some((child) => isBeautyItemActive({ version: 1, activeIds, values }, child))
    : activeIds.includes(item.id) && (item.category === 'motion' || values[item.id] !== 0);

export const categoryHasEffects = (settings: BeautySettings, category: BeautyCategoryId): boolean =>
  beautyCatalog[category].some((item) => isBeautyItemActive(settings, item));

/** Everything that is to be on. */
export const listBeautyEffects = ({ activeIds, values }: BeautySettings): BeautyEffect[] =>
  activeIds.flatMap((id) => {
    const effect = beautyItems.get(id)?.effect;
    // Copies the effect, because the catalog's own object is shared.
    return effect ? [{ ...effect, effectValue: values[id] ?? effect.effectValue }] : [];
  });
