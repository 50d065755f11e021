/*
 * Keeps the list of open toasts and moves each through three stages: shown, leaving, removed. The
 * handle adds entries; a timeout, `hide` or the returned `close` marks one as leaving, and a
 * second timer then drops it. State drives rendering, while refs hold the current list and timers
 * for callbacks that outlive a render.
 */
import { useEffect, useRef, useState } from "react";
import { generateToastId } from "./generateToastId";
import type { ToastEntry, ToastHostHandle } from "./records";
import { resolveToastConfig } from "./resolveToastConfig";

const EXIT_MS = 300;

type Item = ToastEntry & { isVisible: boolean };

/** The toasts of one host, oldest first, with their timers. */
export function useToastList() {
  const [items, setItems] = useState<Item[]>([]);
  // Two calls before the next render must see each other's changes, so they read this and not
  // `items`.
  const latest = useRef(items);
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());

  const update = (next: Item[]) => {
    latest.current = next;
    setItems(next);
  };
  const startTimer = (id: string, run: () => void, milliseconds: number) => {
    // One timer per toast: the exit timer replaces a pending timeout.
    clearTimeout(timers.current.get(id));
    timers.current.set(id, setTimeout(run, milliseconds));
  };
  const remove = (id: string) => {
    timers.current.delete(id);
    update(latest.current.filter((item) => item.id !== id));
  };

  /** Once for each toast, however it is closed. */
  const close = (id: string) => {
    const item = latest.current.find((each) => each.id === id);
    // A toast that is leaving or gone is ignored, which keeps `onClose` to one call.
    if (!item?.isVisible) return;
    update(latest.current.map((each) => (each.id === id ? { ...each, isVisible: false } : each)));
    startTimer(id, () => remove(id), EXIT_MS);
    item.resolved.onClose?.();
  };

  const clearTimers = () => {
    for (const timer of timers.current.values()) clearTimeout(timer);
    timers.current.clear();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the host goes away
  useEffect(() => clearTimers, []);

  const handle: ToastHostHandle = {
    show(options) {
      const id = generateToastId();
      const resolved = resolveToastConfig(options);
      update([...latest.current, { id, options, resolved, isVisible: true }]);
      // A timeout of null or 0 leaves the toast open until it is closed.
      if (resolved.timeout) startTimer(id, () => close(id), resolved.timeout);
    },
    hide() {
      const newest = latest.current.at(-1);
      if (newest) close(newest.id);
    },
    hideAll() {
      // Skips the exit stage, and `onClose` isn't called.
      clearTimers();
      update([]);
    },
  };
  return { items, close, handle };
}
