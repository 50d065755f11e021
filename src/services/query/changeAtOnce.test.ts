/*
 * Tests the page edits alone, then inside optimistic changes whose loads and answers are settled
 * by hand, so that their order is fixed. Each test gets its own client from `open`, edits the
 * cached pages through `edits` and reads them back with `show` as one string a page. The seeded
 * list reads "ab", "c".
 */
import { QueryClient, QueryObserver } from "@tanstack/react-query";
import { changeAtOnce } from "./changeAtOnce";
import { createPageEdits } from "./createPageEdits";

type Room = { _id: string; pinnedAt?: string };

const KEY = ["rooms"];
const FIRST = [["a", "b"], ["c"]];

function open() {
  const client = new QueryClient();
  const toPages = (ids: string[][]) => ({
    pages: ids.map((page) => ({ rooms: page.map((_id): Room => ({ _id })) })),
    pageParams: ids.map(() => null),
  });
  const show = () =>
    client
      .getQueryData<ReturnType<typeof toPages>>(KEY)
      ?.pages.map(({ rooms }) => rooms.map(({ _id, pinnedAt }) => _id + (pinnedAt ?? "")).join(""));
  client.setQueryData(KEY, toPages(FIRST));
  return { client, toPages, show, edits: createPageEdits<Room>(client, { keys: [KEY], field: "rooms" }) };
}

test("items are moved, changed and removed where they stand, over all loaded pages", () => {
  const { edits, show } = open();
  edits.moveItem({ _id: "c", pinnedAt: "!" }, 0, 0);
  expect(show()).toEqual(["c!ab", ""]);
  // These three change nothing: c already stands at that place, so it keeps its "!" although the
  // new item has none; there is no page 7; and an item that isn't listed isn't inserted.
  edits.moveItem({ _id: "c" }, 0, 0);
  edits.moveItem({ _id: "a" }, 7, 0);
  edits.moveItem({ _id: "unknown" }, 0, 0);
  expect(show()).toEqual(["c!ab", ""]);
  edits.mutateItem({ _id: "b", pinnedAt: "?" });
  edits.removeItems(["a", "c"]);
  expect(show()).toEqual(["b?", ""]);
});

test("a change is there at once, also under a running load, and is taken back when it is refused", async () => {
  const { client, edits, toPages, show } = open();
  const loads: (() => void)[] = [];
  const load = jest.fn(
    () => new Promise((resolve) => loads.push(() => resolve(toPages([["a", "b", "c", "d"]])))),
  );
  // The seeded data is stale at once, so the observer starts a load as it mounts.
  const stop = new QueryObserver(client, { queryKey: KEY, queryFn: load }).subscribe(() => {});
  expect(load).toHaveBeenCalledTimes(1);

  let refuse = (_error: Error) => {};
  const request = () => new Promise<void>((_resolve, reject) => (refuse = reject));
  const change = changeAtOnce(client, { keys: [KEY], edit: () => edits.removeItems(["a"]), request });
  // `changeAtOnce` waits for the cancelling first: the edit is shown and `refuse` is set only
  // after this turn.
  await new Promise((resolve) => setTimeout(resolve));
  // This answers the cancelled load. If it were still taken, the list would read "abcd".
  loads[0]?.();
  await new Promise((resolve) => setTimeout(resolve));
  expect(show()).toEqual(["b", "c"]);

  refuse(new Error("refused"));
  await expect(change).rejects.toThrow("refused");
  expect(show()).toEqual(["ab", "c"]);
  // What the server has by now follows.
  expect(load).toHaveBeenCalledTimes(2);
  stop();
  client.clear();
});

test("of changes that overlap, a refused one alone is taken back, and nothing is read before the last has its answer", async () => {
  const { client, edits, show } = open();
  const load = jest.fn(() => new Promise(() => {}));
  // With the default stale time the mount itself would load, and the counts below would no longer
  // show when the batch invalidates.
  const stop = new QueryObserver(client, { queryKey: KEY, queryFn: load, staleTime: Infinity }).subscribe(
    () => {},
  );
  const answers: Record<string, { accept: () => void; refuse: () => void }> = {};
  const remove = (id: string) =>
    changeAtOnce(client, {
      keys: [KEY],
      edit: () => edits.removeItems([id]),
      request: () =>
        new Promise<void>((resolve, reject) => {
          answers[id] = { accept: resolve, refuse: () => reject(new Error("refused")) };
        }),
    }).catch(() => {});
  // Each call counts itself before its first wait, so the three share one batch and one snapshot.
  const removals = ["a", "b", "c"].map(remove);
  await new Promise((resolve) => setTimeout(resolve));
  expect(show()).toEqual(["", ""]);

  answers.b?.accept();
  answers.a?.refuse();
  await Promise.all(removals.slice(0, 2));
  // Refusing a restores "ab", "c" and runs the edits for b and c over it again, which leaves "a"
  // and an empty page.
  expect(show()).toEqual(["a", ""]);
  expect(load).not.toHaveBeenCalled();
  answers.c?.refuse();
  await removals[2];
  expect(show()).toEqual(["a", "c"]);
  expect(load).toHaveBeenCalledTimes(1);
  stop();
  client.clear();
});
