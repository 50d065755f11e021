import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { createRewardClaimer } from "./createRewardClaimer";

test("rewards are claimed one after another, none twice, and a refused one again when it is asked for anew", async () => {
  let pending: string | null = null;
  const claimed: string[] = [];
  const onFailure = jest.fn();
  const claimPending = createRewardClaimer();
  const signIn = (id: string) => useCurrentUserStore.getState().setCurrentUser({ id, zorliUid: id });
  signIn("first");
  const ask = (id: string) => {
    pending = id;
    return claimPending({
      getPending: () => pending,
      clearPending: () => {
        pending = null;
      },
      async claim(id) {
        claimed.push(id);
        await Promise.resolve();
        if (id === "refused") throw new Error();
        if (id !== "late" || useCurrentUserStore.getState().currentUser?.id === "next") return;
        useCurrentUserStore.getState().clearCurrentUser();
        throw new Error();
      },
      show: () => expect(pending).not.toBe(id),
      onFailure,
    });
  };

  await Promise.all([ask("a"), ask("b")]);
  await ask("b");
  expect(pending).toBeNull();
  expect(claimed).toEqual(["a", "b"]);
  await ask("refused");
  await ask("refused");
  expect(claimed).toEqual(["a", "b", "refused", "refused"]);
  expect(onFailure).toHaveBeenCalledTimes(2);

  // The next person on this device has a gift of their own.
  await ask("b");
  signIn("next");
  await ask("b");
  expect(claimed.slice(-2)).toEqual(["b", "b"]);

  // The end of the session cuts a claim off.
  signIn("first");
  await ask("late");
  expect(pending).toBe("late");
  expect(onFailure).toHaveBeenCalledTimes(2);
  signIn("next");
  await ask("late");
  expect(pending).toBeNull();
  expect(claimed.slice(-2)).toEqual(["late", "late"]);
});
