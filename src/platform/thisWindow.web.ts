import { uuid } from "@/lib/uuid";
import { windowStorage } from "./storage/windowStorage";

const ID = "id";
const getLockName = (id: string) => `window ${id}`;

const id = windowStorage.get(ID) ?? uuid();
windowStorage.set(ID, id);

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
