/**
 * Turns one language's words into the titles and column heads of the astrology tables. Small
 * builders pair a title with a set of columns, and the returned object arranges their results by
 * kind of chart, with the plain single chart at the top level. The placement tables share one
 * columns object, and so do nearly all the house tables, so a change made in place to one returned
 * table would show in the others.
 */
type Texts<Key extends string> = Record<Key, string>;

/**
 * Each key is required, so a call that leaves out a word does not compile.
 */
interface ChartParameterWords {
  /**
   * The last six, from natal to directed, say whose planets a column lists. They take the place of
   * planet in aspect tables that compare two sets of planets.
   */
  columns: Texts<
    | 'planet'
    | 'sign'
    | 'house'
    | 'retrograde'
    | 'cusp'
    | 'ruler'
    | 'flyInto'
    | 'flyPlanet'
    | 'flySign'
    | 'flyHouse'
    | 'aspect'
    | 'direction'
    | 'orb'
    | 'natal'
    | 'partner'
    | 'own'
    | 'transit'
    | 'progressed'
    | 'directed'
  >;
  titles: Texts<
    | 'planets'
    | 'houses'
    | 'aspects'
    | 'planetsA'
    | 'planetsB'
    | 'housesA'
    | 'housesB'
    | 'overlaysA'
    | 'overlaysB'
    | 'pairAspects'
    | 'natalHouses'
    | 'inNatalHouses'
    | 'toNatal'
    | 'transitPlanets'
    | 'progressedPlanets'
    | 'progressedHouses'
    | 'progressedAspects'
    | 'directedPlanets'
    | 'directedHouses'
  >;
  /**
   * Goes to the progressed chart alone, whose sections are keyed by the same two names.
   */
  tabs: Texts<'self' | 'natal'>;
}

/** The titles and column heads of the astrology tables. Most are the same for every kind of chart. */
export function chartParameterTables({ columns, titles, tabs }: ChartParameterWords) {
  const {
    planet,
    sign,
    house,
    retrograde,
    cusp,
    ruler,
    flyInto,
    flyPlanet,
    flySign,
    flyHouse,
    aspect,
    direction,
    orb,
  } = columns;
  const placementColumns = { planet, sign, house, retrograde };
  // The word for cusp goes under the key sign, so a house table has a sign column with a different
  // head from that of a placement table.
  const houseColumns = { house, sign: cusp, ruler, flyInto };
  const placements = (title: string) => ({ title, columns: placementColumns });
  const houses = (title: string) => ({ title, columns: houseColumns });
  // Within one chart the title is enough, and both planet columns get the same head. Between two
  // sets the heads differ: synastry passes partner and own, so planet1 takes the partner word and
  // planet2 the own word.
  const aspects = (title: string, planet1 = planet, planet2 = planet) => ({
    title,
    columns: { planet1, aspect, planet2, direction, orb },
  });
  const singleChart = {
    signPlacements: placements(titles.planets),
    housePlacements: houses(titles.houses),
    aspects: aspects(titles.aspects),
  };
  // The moving planets in the natal houses, and their aspects to the natal planets. Transit and
  // solarArc spread these two beside their own tables, while progressed keeps them under its natal
  // tab.
  const natalContacts = (moving: string) => ({
    overlays: placements(titles.inNatalHouses),
    aspects: aspects(titles.toNatal, moving, columns.natal),
  });

  // In solarReturn, housePlacements has to follow the spread of singleChart. Placed before it, the
  // shared table with flyInto would replace the one with flyPlanet, flySign and flyHouse.
  return {
    sections: singleChart,
    synastry: {
      sections: {
        signPlacements: { titleA: titles.planetsA, titleB: titles.planetsB, columns: placementColumns },
        housePlacements: { titleA: titles.housesA, titleB: titles.housesB, columns: houseColumns },
        overlays: {
          titleA: titles.overlaysA,
          titleB: titles.overlaysB,
          columns: {
            planetA: planet,
            signA: sign,
            houseA: house,
            planetB: planet,
            signB: sign,
            houseB: house,
          },
        },
        aspects: aspects(titles.pairAspects, columns.partner, columns.own),
      },
    },
    transit: {
      sections: {
        signPlacements: placements(titles.transitPlanets),
        housePlacements: houses(titles.natalHouses),
        ...natalContacts(columns.transit),
      },
    },
    progressed: {
      tabs,
      sections: {
        self: {
          signPlacements: placements(titles.progressedPlanets),
          housePlacements: houses(titles.progressedHouses),
          aspects: aspects(titles.progressedAspects, columns.progressed, columns.natal),
        },
        natal: natalContacts(columns.progressed),
      },
    },
    solarArc: {
      sections: {
        signPlacements: placements(titles.directedPlanets),
        housePlacements: houses(titles.directedHouses),
        ...natalContacts(columns.directed),
      },
    },
    solarReturn: {
      sections: {
        ...singleChart,
        housePlacements: {
          title: titles.houses,
          columns: { house, sign: cusp, ruler, flyPlanet, flySign, flyHouse },
        },
      },
    },
    lunarReturn: { sections: singleChart },
  };
}
