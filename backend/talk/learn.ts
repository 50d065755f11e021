/** Enough places that two signs seldom share one. */
const PLACES = 2 ** 18;
const ROUNDS = 8;
const STEP = 3;
/** An error this small teaches nothing any more: what is known so well is not read again. */
const SMALL = 0.02;

function toPlace(sign: string): number {
  let hash = 7;
  for (let index = 0; index < sign.length; index += 1) {
    hash = Math.imul(hash ^ sign.charCodeAt(index), 0x01000193);
    hash ^= hash >>> 15;
  }
  return (hash >>> 0) % PLACES;
}

/** How likely each meaning is: together they make 1. */
export type Meanings<Name extends string> = Record<Name, number>;

/**
 * Learns from examples to tell what a text means: a logistic regression over signs, the same on every machine.
 * `fill` may know the weights from before.
 */
export function learn<Name extends string>(
  examples: Record<Name, string[]>,
  findSigns: (text: string) => string[],
  fill = (_weights: Float32Array, study: () => void) => study(),
): (text: string) => Meanings<Name> {
  const names = Object.keys(examples) as Name[];
  const allWeights = new Float32Array(PLACES * names.length);
  const judges = names.map((name, index) => ({
    name,
    weights: allWeights.subarray(index * PLACES, (index + 1) * PLACES),
    score: 0,
  }));
  const read = (text: string) => [...new Set(findSigns(text).map(toPlace))];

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
    const pupils = judges.map((judge) => ({ judge, paces: new Float32Array(PLACES).fill(1) }));
    let lessons = names
      .flatMap((name) => examples[name].map((text) => ({ name, text, order: toPlace(text) })))
      .sort((a, b) => a.order - b.order)
      .map(({ name, text }) => ({ name, places: read(text) }));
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
    judge(read(text));
    return Object.fromEntries(judges.map(({ name, score }) => [name, score])) as Meanings<Name>;
  };
}
