import { recentWords } from "../../seed/searches";

const MOST = 20;
/** Longer texts come from links only. */
const LONGEST = 50;

/** What each reader searched for, newest first. */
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
      remove(userId, word);
      words.set(userId, [word, ...of(userId)].slice(0, MOST));
    },
  };
}
