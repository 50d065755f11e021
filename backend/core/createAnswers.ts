import { HttpError } from "./HttpError";

/** An answer may be missed for a whole day, say on a plane. */
const KEEP_MS = 24 * 60 * 60 * 1000;

/** They speak of the moment, not of the write. */
const PASSING = [401, 408, 429];
const isRefusal = (error: unknown) =>
  error instanceof HttpError && error.statusCode < 500 && !PASSING.includes(error.statusCode);

/**
 * Remembers the answers to writes, so that one that is sent again is not done again. What was refused stays so: an
 * earlier request for it may have been held up on its way.
 */
export function createAnswers() {
  const answers = new Map<string, Promise<unknown>>();
  const givenUp = new Set<string>();
  const undoing = new Map<string, () => void>();
  return {
    once(key: string, work: () => Promise<unknown>): Promise<unknown> {
      const known = answers.get(key);
      if (known) return known;
      const answer = work();
      answers.set(key, answer);
      answer.catch((error) => !isRefusal(error) && answers.delete(key));
      setTimeout(() => answers.delete(key), KEEP_MS).unref();
      return answer;
    },
    /** Its writer wants it no more: wherever it has been held up, it isn't done. */
    giveUp(key: string) {
      givenUp.add(key);
      undoing.get(key)?.();
      undoing.delete(key);
      setTimeout(() => givenUp.delete(key), KEEP_MS).unref();
    },
    /** What was made by a write that is given up after all. */
    undoWith(key: string, undo: () => void) {
      undoing.set(key, undo);
      setTimeout(() => undoing.delete(key), KEEP_MS).unref();
    },
    isGivenUp: (key: string) => givenUp.has(key),
  };
}
