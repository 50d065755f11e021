const CACHE_MS = 10 * 60 * 1000;

/** Caches responses of writes by idempotency key, so that retries don't repeat them. */
export function createIdempotencyCache() {
  const answers = new Map<string, Promise<unknown>>();
  return {
    once(key: string, work: () => Promise<unknown>): Promise<unknown> {
      const known = answers.get(key);
      if (known) return known;
      const answer = work();
      answers.set(key, answer);
      // Failed writes can be retried.
      answer.catch(() => answers.delete(key));
      setTimeout(() => answers.delete(key), CACHE_MS).unref();
      return answer;
    },
  };
}
