import { createRandom } from "../covers/random";
import { joinParticle, type Particle } from "./korean";

type Values = Record<string, string | undefined>;

/** Fills {name} and, with the particle that fits the value, {name|이/가}. Placeholders without a value stay. */
export const fillPlaceholders = (text: string, values: Values) =>
  text.replace(/\{(\w+)(?:\|([^}]+))?\}/g, (placeholder, key: string, particle?: string) => {
    const value = values[key];
    if (value === undefined) return placeholder;
    return particle ? joinParticle(value, particle as Particle) : value;
  });

/** Fills prepared texts. Filter them by `canFill` first: `fill` removes placeholders without a value. */
export function createTemplate(values: Values) {
  return {
    canFill: (text: string) => [...text.matchAll(/\{(\w+)/g)].every(([, key = ""]) => values[key]),
    fill: (text: string) => fillPlaceholders(text, values).replace(/\{\w+(?:\|[^}]+)?\}/g, ""),
  };
}

const MIN_FINGERPRINT = 12;
const MAX_FINGERPRINT = 32;

/** Part of a prepared text without placeholders, by which its filled or shortened copy is found. */
export function getFingerprint(text: string): string {
  const parts = text.split(/\{[^}]+\}/).map((part) => part.trim());
  const longest = parts.reduce((best, part) => (part.length > best.length ? part : best), "");
  return (parts.find(({ length }) => length >= MIN_FINGERPRINT) ?? longest).slice(0, MAX_FINGERPRINT);
}

/** Chooses an unused text, or the one that was used longest ago. */
export const chooseLeastRecent = (previousText: string, texts: string[]) =>
  [...texts].sort((a, b) => previousText.lastIndexOf(a) - previousText.lastIndexOf(b)).at(0);

/** Shuffles in an order that depends on the seed only. */
export function shuffle<Item>(items: Item[], seed: string): Item[] {
  const random = createRandom(seed);
  return items
    .map((item) => ({ item, order: random.between(0, 1) }))
    .sort((a, b) => a.order - b.order)
    .map(({ item }) => item);
}
