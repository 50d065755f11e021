/** Enough places that two signs seldom share one. */
const PLACES = 2 ** 19;
const ROUNDS = 11;
const STEP = 3;
/** An error this small teaches nothing any more: what is known so well is not read again. */
const SMALL = 0.02;

/** A text's most telling signs, and its least telling ones, are weighed together: so many of them. */
const TOGETHER = [1, 4, 15, 60];
/** How telling they may be, as the logarithm of a chance. */
const DEGREES = [-3, -2, -1, 0, 0.5, 1, 1.5, 2, 2.5, 3, 4];
const ALL_PLACES = PLACES + TOGETHER.length * 2 * DEGREES.length;

function toPlace(sign: string): number {
  let hash = 7;
  for (let index = 0; index < sign.length; index += 1) {
    hash = Math.imul(hash ^ sign.charCodeAt(index), 0x01000193);
    hash ^= hash >>> 15;
  }
  return (hash >>> 0) % PLACES;
}

const getMean = (values: Float32Array) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** The places that stand for how telling a text's signs are, from those of its signs. */
function findDegrees(tells: Float32Array): number[] {
  const sorted = tells.sort();
  return TOGETHER.flatMap((count) => [sorted.subarray(-count), sorted.subarray(0, count)]).flatMap(
    (some, index) => {
      const mean = getMean(some);
      return DEGREES.flatMap((degree, step) =>
        mean > degree ? [PLACES + index * DEGREES.length + step] : [],
      );
    },
  );
}

/** How likely each meaning is: together they make 1. */
export type Meanings<Name extends string> = Record<Name, number>;

/**
 * Learns from examples to tell what a text means: a logistic regression over signs, the same on every machine.
 * `grave` are the meanings that a single telling word may give away among many others, and that no text has without
 * one. `fill` may know the weights from before.
 */
export function learn<Name extends string>(
  examples: Record<Name, string[]>,
  findSigns: (text: string) => string[],
  grave: Name[] = [],
  fill = (_weights: Float32Array, study: () => void) => study(),
): (text: string) => Meanings<Name> {
  const names = Object.keys(examples) as Name[];
  const allWeights = new Float32Array(ALL_PLACES * (names.length + 1));
  const getPart = (index: number) => allWeights.subarray(index * ALL_PLACES, (index + 1) * ALL_PLACES);
  const judges = names.map((name, index) => ({ name, weights: getPart(index), score: 0 }));
  /** How much more often a sign stands in grave texts than in others. */
  const tells = getPart(names.length);
  const read = (text: string) => [...new Set(findSigns(text).map(toPlace))];
  const withDegrees = (places: number[], getTell: (place: number) => number) =>
    grave.length ? [...places, ...findDegrees(Float32Array.from(places, getTell))] : places;

  function judge(places: number[]) {
    const share = 1 / Math.sqrt(places.length || 1);
    let all = 0;
    for (const each of judges) {
      let sum = 0;
      for (const place of places) sum += each.weights[place] ?? 0;
      each.score = Math.exp(sum * share);
      all += each.score;
    }
    for (const each of judges) each.score /= all;
    return share;
  }

  fill(allWeights, () => {
    const pupils = judges.map((judge) => ({ judge, paces: new Float32Array(ALL_PLACES).fill(1) }));
    const texts = names
      .flatMap((name) => examples[name].map((text) => ({ name, text, order: toPlace(text) })))
      .sort((a, b) => a.order - b.order)
      .map(({ name, text }) => ({ name, isGrave: grave.includes(name), places: read(text) }));
    const counts = { grave: new Uint32Array(PLACES), other: new Uint32Array(PLACES) };
    let gravest = 0;
    for (const { isGrave, places } of texts) {
      gravest += Number(isGrave);
      const own = isGrave ? counts.grave : counts.other;
      for (const place of places) own[place] = (own[place] ?? 0) + 1;
    }
    const usual = Math.log((texts.length - gravest) / (gravest || 1));
    const tell = (inGrave: number, inOther: number) =>
      inGrave + inOther ? Math.log((inGrave + 0.1) / (inOther + 0.2)) + usual : 0;
    for (let place = 0; place < PLACES; place += 1)
      tells[place] = tell(counts.grave[place] ?? 0, counts.other[place] ?? 0);
    let lessons = texts.map(({ name, isGrave, places }) => ({
      name,
      // Without what the text itself has told: nobody has heard a new one before.
      places: withDegrees(places, (place) =>
        tell((counts.grave[place] ?? 0) - Number(isGrave), (counts.other[place] ?? 0) - Number(!isGrave)),
      ),
    }));
    for (let round = 0; round < ROUNDS; round += 1)
      lessons = lessons.filter(({ name, places }) => {
        const share = judge(places);
        let isKnown = true;
        for (const {
          judge: { name: own, score, weights },
          paces,
        } of pupils) {
          const push = (Number(own === name) - score) * share;
          if (Math.abs(push) < SMALL * share) continue;
          isKnown = false;
          for (const place of places) {
            const pace = (paces[place] ?? 1) + push * push;
            paces[place] = pace;
            weights[place] = (weights[place] ?? 0) + (STEP * push) / Math.sqrt(pace);
          }
        }
        return !isKnown;
      });
  });

  return (text) => {
    judge(withDegrees(read(text), (place) => tells[place] ?? 0));
    return Object.fromEntries(judges.map(({ name, score }) => [name, score])) as Meanings<Name>;
  };
}
