/*
 * Covers the claimer, with a plain variable as the pending reward, and the link parser, with the
 * real store.
 */
import { createRewardClaimer, extractAndStripNotificationId, useCrmRewardStore } from "./rewards";

test("rewards are claimed one at a time and once; failed claims can be repeated", async () => {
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
        // Keeps the claim open for a moment, so that another can be asked for meanwhile.
        await Promise.resolve();
        if (id === "refused") throw new Error();
      },
      onFailure,
    });
  };

  // The call for b finds a claim running and returns; the loop started for a picks b up.
  await Promise.all([ask("a"), ask("b")]);
  // Already claimed last, b is cleared without more work.
  await ask("b");
  expect(pending).toBeNull();
  expect(claimed).toEqual(["a", "b"]);
  // Each failure clears the remembered id, so both calls reach `work`.
  await ask("refused");
  await ask("refused");
  expect(claimed).toEqual(["a", "b", "refused", "refused"]);
  expect(onFailure).toHaveBeenCalledTimes(2);
});

test.each([
  ["feed/7", "feed/7", null],
  ["feed/7?reward_noti_id=9", "feed/7", "9"],
  ["feed/7?reward_noti_id=9&a=b c", "feed/7?a=b+c", "9"],
  ["feed/7?reward_noti_id=", "feed/7?reward_noti_id=", null],
  // The id becomes part of a request's path.
  ["feed/7?reward_noti_id=../../cash", "feed/7", null],
])("%p becomes %p with the reward %p", (link, rest, id) => {
  // Without the reset, the id 9 of an earlier case would still be there where null is expected.
  useCrmRewardStore.getState().resetCrmNotificationId();
  expect(extractAndStripNotificationId(link)).toBe(rest);
  expect(useCrmRewardStore.getState().crmNotificationId).toBe(id);
});
