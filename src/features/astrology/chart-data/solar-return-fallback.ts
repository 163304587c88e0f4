/*
 * Writes the texts of a solar return from its rows and a fixed set of phrases in the reader's
 * language. The locale first selects the phrases; then each house, planet and aspect row becomes a
 * title and some labelled lines. These go through one shared step that puts the section's general
 * description in front, or uses it alone when a section has no rows.
 */
import { TRANSLATED_LOCALES } from '@orlavo/shared-types/locales';
import type { ChartDescriptionItem, ChartDescriptions, ChartLocale } from './models';
import type { SolarReturnSectionParameters } from './parameter-models';
import { SOLAR_RETURN_COPY, type SolarReturnCopy } from './solar-return-copy';

export function getSolarReturnCopy(locale: ChartLocale): SolarReturnCopy {
  const tag = locale?.toLowerCase() ?? '';
  // Traditional Chinese is settled first, by region or by script: both 'zh-HK' and 'zh-Hant-MO'
  // end here.
  if (/^zh-(tw|hk)|hant/.test(tag)) return SOLAR_RETURN_COPY['zh-tw'];
  // A prefix is enough, so a region suffix does no harm: 'vi-vn' starts with 'vi'.
  const language = TRANSLATED_LOCALES.find((one) => tag.startsWith(one));
  // A missing locale was turned into an empty tag, which matches no language and so gets
  // Simplified Chinese.
  return SOLAR_RETURN_COPY[language ?? 'zh-cn'];
}

/**
 * Blank parts go first, so that no separator is left dangling: 'Sun' and '' give 'Sun'.
 */
const compactTitle = (parts: string[]) => parts.filter((part) => part.trim()).join(' · ');

/** What a solar return says when the server has sent positions but no narratives. */
export function buildSolarReturnFallbackContent(rows: SolarReturnSectionParameters, locale: ChartLocale) {
  const copy = getSolarReturnCopy(locale);
  // A missing or blank value shows as '-', so the line stays in place.
  const formatFallbackLine = (label: keyof SolarReturnCopy['labels'], value = '') =>
    `${copy.labels[label]}: ${value.trim() || '-'}`;

  function items(
    subject: keyof ChartDescriptions,
    details: { title: string[]; lines: string[] }[],
  ): ChartDescriptionItem[] {
    const general = { target: copy[`${subject}Target`], description: copy[`${subject}Description`] };
    // Without rows the section still says something general. The angles always take this way, as
    // they are passed an empty list.
    if (details.length === 0) return [general];
    return details.map(({ title, lines }) => ({
      target: compactTitle(title) || general.target,
      description: [general.description, ...lines].join('\n'),
    }));
  }

  // The four keys serve both as label names and as fields of the row.
  const houses = rows.housePlacements.map((row) => ({
    title: [row.house, row.cusp],
    lines: (['ruler', 'flyPlanet', 'flySign', 'flyHouse'] as const).map((key) =>
      formatFallbackLine(key, row[key]),
    ),
  }));
  // The retrograde line appears only for a retrograde planet; a direct one gets no '-' line.
  const planets = rows.signPlacements.map((row) => ({
    title: [row.planet, row.sign],
    lines: [
      formatFallbackLine('house', row.house),
      ...(row.retrograde ? [formatFallbackLine('retrograde', 'Rx')] : []),
    ],
  }));
  const aspects = rows.aspects.map((row) => ({
    title: [row.planet1, row.aspect, row.planet2],
    lines: [formatFallbackLine('direction', row.direction), formatFallbackLine('orb', row.orb)],
  }));

  return {
    summaryTitle: copy.title,
    summaryDescription: copy.summary,
    descriptions: {
      houses: items('houses', houses),
      planets: items('planets', planets),
      angles: items('angles', []),
      aspects: items('aspects', aspects),
    },
  };
}
