const KEEP_MS = 10 * 60 * 1000;

/** Remembers the answers to writes, so that one that is sent again is not done again. */
export function createAnswers() {
  const answers = new Map<string, Promise<unknown>>();
  return {
    once(key: string, work: () => Promise<unknown>): Promise<unknown> {
      const known = answers.get(key);
      if (known) return known;
      const answer = work();
      answers.set(key, answer);
      // What failed may be tried again.
      answer.catch(() => answers.delete(key));
      setTimeout(() => answers.delete(key), KEEP_MS).unref();
      return answer;
    },
  };
}
