/*
 * Keeps a list of search words for each user in memory, starting from the seed. Lists are
 * replaced, not changed in place, so the seed's arrays stay intact.
 */
import { recentWords } from "../../seed/searches";

const MAX_KEYWORDS = 20;
/** Only links contain longer texts. */
const LONGEST = 50;

/** Recent searches of all users, latest first. */
export function createRecentWords() {
  const words = new Map(Object.entries(recentWords));
  const of = (userId: string) => words.get(userId) ?? [];
  const remove = (userId: string, word: string) =>
    words.set(
      userId,
      of(userId).filter((other) => other !== word),
    );
  return {
    of,
    remove,
    clear: (userId: string) => words.delete(userId),
    add(userId: string, word: string) {
      if (!word || word.length > LONGEST) return;
      // Moves a repeated word to the front: adding "a" to [b, a] gives [a, b].
      remove(userId, word);
      words.set(userId, [word, ...of(userId)].slice(0, MAX_KEYWORDS));
    },
  };
}
