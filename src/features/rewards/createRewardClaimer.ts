import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Claim<Reward> = {
  /** The reward that waits to be claimed. */
  getPending: () => string | null;
  clearPending: () => void;
  claim: (id: string) => Promise<Reward>;
  show: (reward: Reward) => unknown;
  onFailure: (error: unknown) => void;
};

const getUserId = () => useCurrentUserStore.getState().currentUser?.id;

/**
 * Claims one reward at a time, and none twice for one person while the app runs. What a session's end cuts off waits
 * for the next sign-in.
 */
export function createRewardClaimer() {
  let isRunning = false;
  let lastClaim: string | null = null;

  return async function claimPending<Reward>(options: Claim<Reward>) {
    if (isRunning) return;
    isRunning = true;
    const { getPending, clearPending, claim, show, onFailure } = options;
    const drop = (id: string) => getPending() === id && clearPending();
    // Another one may come while the first is being claimed.
    for (let id = getPending(); id && getUserId(); id = getPending()) {
      const userId = getUserId();
      const thisClaim = `${userId} ${id}`;
      try {
        if (thisClaim !== lastClaim) {
          lastClaim = thisClaim;
          const reward = await claim(id);
          // A start that comes while it is shown would else claim it again.
          drop(id);
          await show(reward);
        }
      } catch (error) {
        lastClaim = null;
        if (getUserId() !== userId) continue;
        onFailure(error);
      }
      drop(id);
    }
    isRunning = false;
  };
}
