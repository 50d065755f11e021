type Claim = {
  /** The reward that waits to be claimed. */
  getPending: () => string | null;
  clearPending: () => void;
  work: (id: string) => Promise<void>;
  onFailure: (error: unknown) => void;
};

/** Claims one reward at a time, and none twice while the app runs. */
export function createRewardClaimer() {
  let isRunning = false;
  let lastId: string | null = null;

  return async function claimPending({ getPending, clearPending, work, onFailure }: Claim) {
    if (isRunning) return;
    isRunning = true;
    // Another one may come while the first is being claimed.
    for (let id = getPending(); id; id = getPending()) {
      try {
        if (id !== lastId) {
          lastId = id;
          await work(id);
        }
      } catch (error) {
        onFailure(error);
        lastId = null;
      }
      if (getPending() === id) clearPending();
    }
    isRunning = false;
  };
}
