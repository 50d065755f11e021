/*
 * Claims pending rewards once the user's state allows it. Each hook watches a notification id in
 * its own store, and its effect hands a claimer the functions to read and clear that id, do the
 * work and report a failure. The work posts the id first, then starts a balance refresh and shows
 * the result, so nothing is shown for a post that failed.
 */
import { useEffect, useEffectEvent } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import {
  createRewardClaimer,
  postMarketingCrmReward,
  postMarketingPushReward,
  useCrmRewardStore,
  usePushRewardStore,
} from "@/features/rewards/rewards";
import { reloadMyProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import { refreshBalances } from "@/features/wallet/balance";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/**
 * Lives at module level, so renders and mounts of the hook share one claimer.
 */
const claimCrmReward = createRewardClaimer();

/** Claims the reward from a link and shows it. */
export function useCrmRewardHandler() {
  const { crmNotificationId, resetCrmNotificationId } = useCrmRewardStore();
  const hasProfile = useUserProfileStore((state) => state.userProfile !== null);
  const { handleErrorWithToast } = useApiErrorHandler();

  // As an effect event it sees the latest handlers without being a dependency that would run the
  // effect again.
  const claim = useEffectEvent(() =>
    claimCrmReward({
      // Reads the store at the time of the call, not the id captured by a render.
      getPending: () => useCrmRewardStore.getState().crmNotificationId,
      clearPending: resetCrmNotificationId,
      async work(id) {
        const reward = await postMarketingCrmReward(id);
        // Not awaited, so the sheet need not wait for the new balance.
        void refreshBalances(rootQueryClient);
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

const claimPushReward = createRewardClaimer();

/** Claims the reward from a push. For guests, it stays pending until they log in. */
export function usePushRewardHandler() {
  const { pushNotificationId, resetPushNotificationId } = usePushRewardStore();
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  // A missing profile gives false, so a push claim can start before the profile has loaded.
  const hasOpenMarketingReward = useUserProfileStore(
    (state) => state.userProfile?.canReceiveMarketingPushReward === true,
  );
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();

  const claim = useEffectEvent(() =>
    claimPushReward({
      getPending: () => usePushRewardStore.getState().pushNotificationId,
      clearPending: resetPushNotificationId,
      async work(id) {
        await postMarketingPushReward(id);
        void refreshBalances(rootQueryClient);
        toast({ title: "페빗 200개를 받았어요" });
        await reloadMyProfile();
      },
      onFailure: handleErrorWithToast,
    }),
  );
  // An id that arrives while the flag is true stays unclaimed; the effect runs again when the flag
  // turns false.
  useEffect(() => {
    if (pushNotificationId && isSignedIn && !hasOpenMarketingReward) void claim();
  }, [pushNotificationId, isSignedIn, hasOpenMarketingReward]);
}
