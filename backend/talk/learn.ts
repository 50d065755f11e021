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
  const width = names.length;
  const known = new Float32Array(ALL_PLACES * width + PLACES);
  /** Each place's weights for all meanings stand together, so that they are found quickly. */
  const weights = known.subarray(0, ALL_PLACES * width);
  /** How much more often a sign stands in grave texts than in others. */
  const tells = known.subarray(ALL_PLACES * width);
  const scores = new Float64Array(width);
  const read = (text: string) => [...new Set(findSigns(text).map(toPlace))];
  const withDegrees = (places: number[], getTell: (place: number) => number) =>
    grave.length ? [...places, ...findDegrees(Float32Array.from(places, getTell))] : places;

  function judge(places: number[]) {
    const share = 1 / Math.sqrt(places.length || 1);
    scores.fill(0);
    for (const place of places)
      for (let index = 0; index < width; index += 1)
        scores[index] = (scores[index] ?? 0) + (weights[place * width + index] ?? 0);
    let all = 0;
    for (const [index, sum] of scores.entries()) {
      const score = Math.exp(sum * share);
      scores[index] = score;
      all += score;
    }
    for (const [index, score] of scores.entries()) scores[index] = score / all;
    return share;
  }

  fill(known, () => {
    const paces = new Float32Array(weights.length).fill(1);
    const texts = names
      .flatMap((name, meant) => examples[name].map((text) => ({ meant, text, order: toPlace(text) })))
      .sort((a, b) => a.order - b.order)
      .map(({ meant, text }) => ({
        meant,
        isGrave: grave.includes(names[meant] as Name),
        places: read(text),
      }));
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
    let lessons = texts.map(({ meant, isGrave, places }) => ({
      meant,
      // Without what the text itself has told: nobody has heard a new one before.
      places: withDegrees(places, (place) =>
        tell((counts.grave[place] ?? 0) - Number(isGrave), (counts.other[place] ?? 0) - Number(!isGrave)),
      ),
    }));
    for (let round = 0; round < ROUNDS; round += 1)
      lessons = lessons.filter(({ meant, places }) => {
        const share = judge(places);
        let isKnown = true;
        for (let index = 0; index < width; index += 1) {
          const error = Number(index === meant) - (scores[index] ?? 0);
          if (Math.abs(error) < SMALL) continue;
          isKnown = false;
          const push = error * share;
          for (const place of places) {
            const at = place * width + index;
            const pace = (paces[at] ?? 1) + push * push;
            paces[at] = pace;
            weights[at] = (weights[at] ?? 0) + (STEP * push) / Math.sqrt(pace);
          }
        }
        return !isKnown;
      });
  });

  return (text) => {
    judge(withDegrees(read(text), (place) => tells[place] ?? 0));
    return Object.fromEntries(names.map((name, index) => [name, scores[index]])) as Meanings<Name>;
  };
}
