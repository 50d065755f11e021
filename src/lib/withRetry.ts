import { wait } from "./wait";

/** Tries a task several times; `onFailure` hears of each failed attempt, counted from 1. Fails like the last one. */
export async function withRetry<Result>(
  task: () => Promise<Result>,
  attempts: number,
  delay: number,
  onFailure?: (attempt: number, error: unknown) => void,
): Promise<Result> {
  for (let attempt = 1; ; attempt += 1) {
    try {
      return await task();
    } catch (error) {
      onFailure?.(attempt, error);
      if (attempt >= attempts) throw error;
      await wait(delay);
    }
  }
}
