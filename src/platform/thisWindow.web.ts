import { uuid } from "@/lib/uuid";
import { windowStorage } from "./storage/windowStorage";

const ID = "id";
const IS_OPEN = "is-open";
const getLockName = (id: string) => `window ${id}`;

// A tab that was duplicated brings the memory of the open one with it, but is another window.
const isCopy = windowStorage.get(IS_OPEN) === "true";
const id = (!isCopy && windowStorage.get(ID)) || uuid();
windowStorage.set(ID, id);
windowStorage.set(IS_OPEN, "true");
window.addEventListener("pagehide", () => windowStorage.set(IS_OPEN, "false"));
window.addEventListener("pageshow", () => windowStorage.set(IS_OPEN, "true"));

// Held as long as the window is open. Pages over plain http have no locks.
void navigator.locks?.request(getLockName(id), () => new Promise(() => {})).catch(() => {});

export const thisWindow = {
  /** Stays the same when the window is loaded anew. */
  id,
  async findClosed(ids: string[]): Promise<string[]> {
    const { held = [], pending = [] } = (await navigator.locks?.query()) ?? {};
    const open = new Set([...held, ...pending].map(({ name }) => name));
    return ids.filter((other) => !open.has(getLockName(other)));
  },
};
