import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type PushRewardState = {
  pushNotificationId: string | null;
  resetPushNotificationId: () => void;
};

/** The push reward that a link asked to claim. It outlives a restart on the way to the login. */
export const usePushRewardStore = create<PushRewardState>()(
  typedPersist(
    (set) => ({
      pushNotificationId: null,
      resetPushNotificationId: () => set({ pushNotificationId: null }),
    }),
    { name: STORAGE_KEY.PUSH_REWARD },
  ),
);

export const setPendingPushReward = (id: string) => usePushRewardStore.setState({ pushNotificationId: id });
