import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Claim = {
  /** The reward that waits to be claimed. */
  getPending: () => string | null;
  clearPending: () => void;
  work: (id: string) => Promise<void>;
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

  return async function claimPending({ getPending, clearPending, work, onFailure }: Claim) {
    if (isRunning) return;
    isRunning = true;
    // Another one may come while the first is being claimed.
    for (let id = getPending(); id && getUserId(); id = getPending()) {
      const userId = getUserId();
      const claim = `${userId} ${id}`;
      try {
        if (claim !== lastClaim) {
          lastClaim = claim;
          await work(id);
        }
      } catch (error) {
        lastClaim = null;
        if (getUserId() !== userId) continue;
        onFailure(error);
      }
      if (getPending() === id) clearPending();
    }
    isRunning = false;
  };
}
