import type { QueryClient, QueryKey } from "@tanstack/react-query";

type Change<Result> = {
  /** What the keys of the changed queries begin with. */
  keys: readonly QueryKey[];
  edit: () => void;
  request: () => Promise<Result>;
};

/**
 * Shows a change before the server has heard of it, and takes it back when it is refused. A load under way would
 * bring back what was there: it ends, and all is read anew afterwards.
 */
export async function changeAtOnce<Result>(client: QueryClient, { keys, edit, request }: Change<Result>) {
  await Promise.all(keys.map((queryKey) => client.cancelQueries({ queryKey })));
  const before = keys.flatMap((queryKey) => client.getQueriesData({ queryKey }));
  edit();
  try {
    return await request();
  } catch (error) {
    for (const [queryKey, data] of before) client.setQueryData(queryKey, data);
    throw error;
  } finally {
    for (const queryKey of keys) void client.invalidateQueries({ queryKey });
  }
}
