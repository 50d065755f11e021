import { create } from "zustand";

type PushRewardState = {
  pushNotificationId: string | null;
  resetPushNotificationId: () => void;
};

/** The push reward that a link asked to claim. */
export const usePushRewardStore = create<PushRewardState>()((set) => ({
  pushNotificationId: null,
  resetPushNotificationId: () => set({ pushNotificationId: null }),
}));

export const setPendingPushReward = (id: string) => usePushRewardStore.setState({ pushNotificationId: id });
