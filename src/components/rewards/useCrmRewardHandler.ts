/*
 * Claims the reward whose id waits in the CRM store, once a user profile is loaded. The effect
 * starts the claimer, which is given the work to do: post the id, refresh the balances in the
 * background and open the reward sheet.
 */
import { useEffect, useEffectEvent } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { createRewardClaimer, postMarketingCrmReward, useCrmRewardStore } from "@/features/rewards/rewards";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { refreshBalances } from "@/features/wallet/balance";
import { rootQueryClient } from "@/services/query/rootQueryClient";

const claimPending = createRewardClaimer();

/** Claims the reward that a link carried and shows what it was. */
export function useCrmRewardHandler() {
  const { crmNotificationId, resetCrmNotificationId } = useCrmRewardStore();
  const hasProfile = useUserProfileStore((state) => state.userProfile !== null);
  const { handleErrorWithToast } = useApiErrorHandler();

  const claim = useEffectEvent(() =>
    claimPending({
      // Asks the store itself, since the id may have changed after the render that started the
      // claim.
      getPending: () => useCrmRewardStore.getState().crmNotificationId,
      clearPending: resetCrmNotificationId,
      async work(id) {
        const reward = await postMarketingCrmReward(id);
        void refreshBalances(rootQueryClient);
        // Imported only after the post succeeded, so the sheet's code is not needed before a
        // reward exists.
        const { showCrmReward } = await import("./showCrmReward");
        await showCrmReward(reward);
      },
      onFailure: handleErrorWithToast,
    }),
  );
  useEffect(() => {
    if (crmNotificationId && hasProfile) void claim();
  }, [crmNotificationId, hasProfile]);
}
