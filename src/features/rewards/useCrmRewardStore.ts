import { create } from "zustand";

type CrmRewardState = {
  crmNotificationId: string | null;
  resetCrmNotificationId: () => void;
};

/** The marketing reward that a link asked to claim. */
export const useCrmRewardStore = create<CrmRewardState>()((set) => ({
  crmNotificationId: null,
  resetCrmNotificationId: () => set({ crmNotificationId: null }),
}));

export const setPendingCrmReward = (id: string) => useCrmRewardStore.setState({ crmNotificationId: id });
