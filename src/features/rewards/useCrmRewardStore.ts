import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type CrmRewardState = {
  crmNotificationId: string | null;
  resetCrmNotificationId: () => void;
};

/** The marketing reward that a link asked to claim. It outlives a restart on the way to the login. */
export const useCrmRewardStore = create<CrmRewardState>()(
  typedPersist(
    (set) => ({
      crmNotificationId: null,
      resetCrmNotificationId: () => set({ crmNotificationId: null }),
    }),
    { name: STORAGE_KEY.CRM_REWARD },
  ),
);

export const setPendingCrmReward = (id: string) => useCrmRewardStore.setState({ crmNotificationId: id });
