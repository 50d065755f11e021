export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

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

type Switch = {
  /** Tells the server. */
  send: (isOn: boolean) => Promise<unknown>;
  /** Draws the switch. What is drawn so already stays as it is. */
  show: (isOn: boolean) => void;
};

type Job = { wanted: boolean; done: Promise<void> };

/**
 * For switches that people press faster than a server answers: each press shows at once, one request runs at a time,
 * and only the last wish counts. What fails is put back.
 */
export function createToggleQueue() {
  const jobs = new Map<string, Job>();

  async function work(job: Job, { send, show }: Switch) {
    let known = !job.wanted;
    try {
      while (job.wanted !== known) {
        const next = job.wanted;
        await send(next);
        known = next;
      }
    } finally {
      show(known);
    }
  }

  return function turn(id: string, isOn: boolean, actions: Switch): Promise<void> {
    actions.show(isOn);
    const running = jobs.get(id);
    if (running) {
      running.wanted = isOn;
      return running.done;
    }
    const job: Job = { wanted: isOn, done: Promise.resolve() };
    jobs.set(id, job);
    job.done = work(job, actions).finally(() => jobs.delete(id));
    return job.done;
  };
}
