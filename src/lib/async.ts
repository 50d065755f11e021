export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Retries a task. `onFailure` receives the number of each failed attempt, from 1; the last error is thrown. */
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

type Toggle = {
  send: (isOn: boolean) => Promise<unknown>;
  /** Updates the UI. May be called with the state that is already shown. */
  show: (isOn: boolean) => void;
};

type Job = { wanted: boolean; done: Promise<void> };

/**
 * Optimistic toggles: each press updates the UI immediately, one request per id runs at a time, and the last press
 * wins. After a failure the UI returns to the server's state.
 */
export function createToggleQueue() {
  const jobs = new Map<string, Job>();

  async function run(job: Job, { send, show }: Toggle) {
    let saved = !job.wanted;
    try {
      while (job.wanted !== saved) {
        const next = job.wanted;
        await send(next);
        saved = next;
      }
    } finally {
      show(saved);
    }
  }

  return function toggle(id: string, isOn: boolean, actions: Toggle): Promise<void> {
    actions.show(isOn);
    const running = jobs.get(id);
    if (running) {
      running.wanted = isOn;
      return running.done;
    }
    const job: Job = { wanted: isOn, done: Promise.resolve() };
    jobs.set(id, job);
    job.done = run(job, actions).finally(() => jobs.delete(id));
    return job.done;
  };
}
