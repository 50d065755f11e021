import { hashKey, type QueryClient, type QueryKey } from "@tanstack/react-query";

type Change<Result> = {
  /** What the keys of the changed queries begin with. */
  keys: readonly QueryKey[];
  edit: () => void;
  request: () => Promise<Result>;
};

/** Changes that the server hasn't answered yet, and those made beside them. */
type Batch = {
  running: number;
  keys: Set<QueryKey>;
  /** The queries as they were before any of it. */
  before: Map<string, [QueryKey, unknown]>;
  edits: Set<() => void>;
};
const batches = new WeakMap<QueryClient, Batch>();

/**
 * Shows a change before the server has heard of it, and takes it back when it is refused, and it alone. A load under
 * way would bring back what was there: it ends, and all is read anew once no change is on its way any more.
 */
export async function changeAtOnce<Result>(client: QueryClient, { keys, edit, request }: Change<Result>) {
  const batch = batches.get(client) ?? { running: 0, keys: new Set(), before: new Map(), edits: new Set() };
  batches.set(client, batch);
  batch.running += 1;
  try {
    await Promise.all(keys.map((queryKey) => client.cancelQueries({ queryKey })));
    for (const queryKey of keys) {
      batch.keys.add(queryKey);
      for (const query of client.getQueriesData({ queryKey })) {
        const hash = hashKey(query[0]);
        if (!batch.before.has(hash)) batch.before.set(hash, query);
      }
    }
    batch.edits.add(edit);
    edit();
    return await request();
  } catch (error) {
    batch.edits.delete(edit);
    for (const [queryKey, data] of batch.before.values()) client.setQueryData(queryKey, data);
    for (const other of batch.edits) other();
    throw error;
  } finally {
    batch.running -= 1;
    if (batch.running === 0) {
      batches.delete(client);
      for (const queryKey of batch.keys) void client.invalidateQueries({ queryKey });
    }
  }
}
