/*
 * Runs the claimer against a plain variable that holds the pending reward.
 */
import { createRewardClaimer } from "./createRewardClaimer";

test("rewards are claimed one after another, none twice, and a refused one again when it is asked for anew", async () => {
  let pending: string | null = null;
  const claimed: string[] = [];
  const onFailure = jest.fn();
  const claimPending = createRewardClaimer();
  const ask = (id: string) => {
    pending = id;
    return claimPending({
      getPending: () => pending,
      clearPending: () => {
        pending = null;
      },
      async work(id) {
        claimed.push(id);
        await Promise.resolve();
        if (id === "refused") throw new Error();
      },
      onFailure,
    });
  };

  // The second call returns at once, since a is still being claimed. The first call's loop then
  // finds b and claims it too.
  await Promise.all([ask("a"), ask("b")]);
  // As the last claimed id, b is only cleared.
  await ask("b");
  expect(pending).toBeNull();
  expect(claimed).toEqual(["a", "b"]);
  // A failure forgets the id, so the next call works on it again.
  await ask("refused");
  await ask("refused");
  expect(claimed).toEqual(["a", "b", "refused", "refused"]);
  expect(onFailure).toHaveBeenCalledTimes(2);
});
