/*
 * Writes a report's chapters as HTML from a birth profile, the day of the order and a voice that
 * brings language and narrator. `createWriter` works out birth, facts and natal sky once, and the
 * chapter functions share them. `write` picks a chapter by its id and may narrow it to a topic,
 * while `compareWith` adds a reading for two people. When the birthplace is unknown, whatever
 * depends on it is left out.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { html } from 'hono/html';
import { type Aspect, aspectsBetween, aspectsWithin } from '../../astrology/aspects';
import type { Narrative, Owner } from '../../astrology/narrator';
import { isPlanet, PLANETS, type Planet, skyAt } from '../../astrology/sky';
import { weighElements } from '../../bazi/elements';
import { castChart } from '../../bazi/pillars';
import { monthsAfter, scoreMonth } from '../../home/fortunes/months';
import { personIn } from '../../home/fortunes/write-fortune';
import { comparePair, readBirth } from '../../talk/characters/birth';
import { describeBirth, fill } from '../../talk/characters/describe';
import { type ChapterId, isTopic, portraitOf, RULERS } from './outline';
import type { Voice } from './voice';
import type { Topic } from './words';

/**
 * Undefined entries are allowed and print nothing, so callers can pass lists with gaps.
 */
const passages = (all: (Narrative | undefined)[]) =>
  all.map((one) => one && html`<div class="passage"><h3>${one.target}</h3><p>${one.description}</p></div>`);

/** Writes the chapters of one person's report, as of the day it was ordered. */
export function createWriter(profile: UserProfile, writtenAt: Date, voice: Voice) {
  const { words, language, narrator, locale } = voice;
  const { chart } = language;
  const birth = readBirth(profile);
  const facts = describeBirth(language, birth);
  const { latitude, longitude } = profile.birthPlace;
  // Compared with undefined and not by truthiness, because 0 is a valid latitude and longitude.
  const isPlaced = latitude !== undefined && longitude !== undefined;

  /** Where a birth was isn't always known. The ascendant and the houses depend on it. */
  function skyOver(moment: Date) {
    // Without a place the sky is computed for 0, 0, and every point that isn't a planet is then
    // dropped, since its position would be meaningless.
    const sky = skyAt(moment, isPlaced ? { latitude, longitude } : { latitude: 0, longitude: 0 });
    return isPlaced ? sky : { ...sky, points: sky.points.filter(isPlanet) };
  }
  const natal = skyOver(birth.moment);
  const inSigns = narrator.signs(natal);

  const tellPlaces = (planet: Planet) => {
    // One rank is used for both lists, so the narrator's signs and houses must begin with the
    // planets in the order of `PLANETS`.
    const rank = PLANETS.indexOf(planet);
    return [inSigns[rank], isPlaced ? narrator.houses(natal)[rank] : undefined];
  };

  /** What the planet of a topic has to do with others. */
  function tellTies(topic: Topic, aspects: Aspect[], ...owners: Owner[]) {
    const { planet } = RULERS[topic];
    // The topic's planet may stand on either side of an aspect. At most three ties are kept, in
    // the narrator's order.
    const ties = aspects.filter(({ one, other }) => one.id === planet || other.id === planet);
    return narrator.aspects(ties, ...owners).slice(0, 3);
  }

  function sky(topic?: Topic) {
    if (topic)
      return passages([
        ...RULERS[topic].beside.flatMap(tellPlaces),
        ...tellTies(topic, aspectsWithin(natal)),
      ]);
    // Without a place the summary gets no sky, and the first two sign passages are added below to
    // make up for it.
    const { description } = isPlaced ? narrator.summary('natal', {}, [natal]) : narrator.summary('natal', {});
    return html`
      <p class="lead">${fill(chart.facts.zodiac, facts)}</p>
      <p>${description}</p>
      ${passages(isPlaced ? [] : inSigns.slice(0, 2))}
      <p>${fill(chart.facts.vedic, facts)}</p>`;
  }

  function pillars() {
    // The numbers in the birth time become separate arguments: "08:30" gives "08" and "30". A time
    // without digits passes none.
    const cast = castChart(...(profile.birthTime.match(/\d+/g) ?? []));
    const signs = cast.pillars.map((cycle) => [cycle.getHeavenStem(), cycle.getEarthBranch()]);
    // Shares and element names are matched by index. Each bar is 2% wider than its share, so an
    // element with 0% still shows.
    const shares = weighElements(cast);
    return html`
      <div class="pillars">${signs.map(
        (pair, index) =>
          html`<div><small>${words.pillarNames[index]}</small>${pair.map(
            (sign) =>
              html`<b lang="zh" class="element-${sign.getElement().getIndex()}">${sign.getName()}</b>`,
          )}</div>`,
      )}</div>
      <p class="lead">${fill(chart.facts.bazi, facts)}</p>
      <div class="elements">${chart.elements.map(
        ([name], element) =>
          html`<span>${name}</span><i class="element-${element}" style="width: ${2 + (shares[element] ?? 0)}%"></i><span>${shares[element]}%</span>`,
      )}</div>
      <p>${fill(chart.balance, facts)} ${facts.strength} ${facts.care}</p>`;
  }

  function now(topic?: Topic) {
    // The sky of the order's day is set against the natal one, so a report reads the same whenever
    // it is opened.
    const transits = aspectsBetween(skyOver(writtenAt), natal, 3);
    const ties = topic ? tellTies(topic, transits, 'transit', 'natal') : [];
    // A topic whose planet has no ties that day falls through to the general reading, so the
    // chapter isn't empty.
    if (ties.length > 0) return passages(ties);
    return html`<p class="lead">${narrator.summary('transit', {}).description}</p>
      ${passages(narrator.aspects(transits, 'transit', 'natal').slice(0, 4))}`;
  }

  function months(topic: Topic) {
    const birthday = personIn('monthly', profile);
    // The topic "self" has no score of its own here and takes the one for the whole month.
    const rated = monthsAfter(writtenAt).map((month) => ({
      date: new Date(month),
      score: scoreMonth(birthday, month)[topic === 'self' ? 'whole' : topic],
    }));
    // `toSorted` leaves `rated` in calendar order for the bars. Both lists hold the same objects,
    // so `indexOf` below finds a month's rank, and equal scores go to the earlier month.
    const ranked = rated.toSorted((one, other) => other.score - one.score);
    // Ranks 0, 1 and -1 are the best, the second and the lowest month. Names and numbers of months
    // are both taken in UTC, or the text and the bars could differ by one near a month's edge.
    const [best = '', second = '', low = ''] = [0, 1, -1].map((rank) =>
      ranked.at(rank)?.date.toLocaleDateString(locale, { month: 'long', timeZone: 'UTC' }),
    );
    // The two best months are marked. A bar's height is counted from a score of 35: a score of 85
    // gives (85 - 35) * 1.6 = 80 pixels.
    return html`<h3>${words.months}</h3>
      <div class="months" aria-hidden="true">${rated.map(
        (month) =>
          html`<div class="${ranked.indexOf(month) < 2 ? 'best' : ''}">${month.score}<i style="height: ${(month.score - 35) * 1.6}px"></i><small>${month.date.getUTCMonth() + 1}</small></div>`,
      )}</div>
      <p>${fill(words.tide, { best, second, low })}</p>`;
  }

  function aboutTopic(topic: Topic) {
    const { planet, houses } = RULERS[topic];
    // Houses count from 1 and the list of cusps from 0, so house 7 is read at index 6.
    const inHouses = isPlaced ? houses.map((house) => narrator.cusps(natal)[house - 1]) : [];
    const { steps, insights } = language.subjects[topic];
    // The birth's card picks the saying, so the same person gets the same one each time. Card 10
    // among four sayings gives index 2. An empty list gives undefined, and the quote is left out.
    const saying = insights[birth.card % insights.length];
    return html`
      <p class="lead">${portraitOf(topic, birth.sign, voice)}</p>
      ${passages([...tellPlaces(planet), ...inHouses])}
      ${months(topic)}
      ${saying && html`<blockquote>${fill(saying, { ...facts, name: profile.name })}</blockquote>`}
      <h3>${language.talk.longSteps}</h3>
      <ol>${steps.map((step) => html`<li>${step}</li>`)}</ol>`;
  }

  // A topic's id is a chapter of its own. Other ids name one of the three functions, and `pillars`
  // ignores the topic it is passed.
  return {
    keywords: [facts.sign, facts.animal, facts.master],
    /** The skies are read for a topic, or as a whole. */
    write: (chapter: ChapterId, topic?: Topic) =>
      isTopic(chapter) ? aboutTopic(chapter) : { sky, pillars, now }[chapter](topic),

    /** For a report on two people. */
    compareWith(other: UserProfile) {
      const otherBirth = readBirth(other);
      const names = { name: profile.name, other: other.name };
      // Aspects to the other person's points that aren't planets are dropped. The profiles are
      // handed to the narrator in the same order as the skies here, so that each side of an aspect
      // goes to the right person.
      const between = aspectsBetween(natal, skyOver(otherBirth.moment), 4).filter(({ other: point }) =>
        PLANETS.some((planet) => planet === point.id),
      );
      return {
        title: narrator.summary('synastry', names).target,
        body: html`<p class="lead">${chart.pairs[comparePair(birth, otherBirth)]}</p>
          ${passages(narrator.aspects(between, profile, other).slice(0, 3))}`,
      };
    },
  };
}
