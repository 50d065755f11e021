export type ListToken<Item> = { key: string; item: Item; index?: number | null; isViewable: boolean };

const DWELL_MS = 1000;

/** Reports list items that stay in view for a second. Leaving starts the time anew. */
export function createDwellTracker<Item>(onSeen: (token: ListToken<Item>) => void) {
  const inView = new Map<string, { token: ListToken<Item>; timer?: ReturnType<typeof setTimeout> }>();
  let isActive = false;

  const start = (key: string) => {
    const entry = inView.get(key);
    if (entry) entry.timer = setTimeout(() => onSeen(entry.token), DWELL_MS);
  };
  const stop = (key: string) => clearTimeout(inView.get(key)?.timer);

  return {
    handleChanges(tokens: ListToken<Item>[]) {
      for (const token of tokens) {
        stop(token.key);
        inView.delete(token.key);
        if (!token.isViewable) continue;
        inView.set(token.key, { token });
        if (isActive) start(token.key);
      }
    },
    /** While off nothing counts; back on, what is in view counts again. */
    setActive(next: boolean) {
      if (next === isActive) return;
      isActive = next;
      for (const key of inView.keys()) (next ? start : stop)(key);
    },
  };
}
