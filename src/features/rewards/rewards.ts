import { create } from "zustand";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CrmReward } from "./records";

export const postMarketingCrmReward = (id: string) =>
  ApiInstance.TavioCash.post<CrmReward>(apiPath`/marketing-push-rewards/crm/${id}/reward`);

export const postMarketingPushReward = (id: string) =>
  ApiInstance.TavioCash.post<void>(apiPath`/marketing-push-rewards/${id}/reward`);

type Claim = {
  getPending: () => string | null;
  clearPending: () => void;
  work: (id: string) => Promise<void>;
  onFailure: (error: unknown) => void;
};

/** Claims rewards one at a time, and skips an id that was just claimed. */
export function createRewardClaimer() {
  let isRunning = false;
  let lastId: string | null = null;

  return async function claimPending({ getPending, clearPending, work, onFailure }: Claim) {
    if (isRunning) return;
    isRunning = true;
    // Another link may set a new reward meanwhile.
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

type CrmRewardState = {
  crmNotificationId: string | null;
  resetCrmNotificationId: () => void;
};

/** The marketing reward from the link that opened the app. */
export const useCrmRewardStore = create<CrmRewardState>()((set) => ({
  crmNotificationId: null,
  resetCrmNotificationId: () => set({ crmNotificationId: null }),
}));

export const setPendingCrmReward = (id: string) => useCrmRewardStore.setState({ crmNotificationId: id });

type PushRewardState = {
  pushNotificationId: string | null;
  resetPushNotificationId: () => void;
};

/** The push reward from the link that opened the app. */
export const usePushRewardStore = create<PushRewardState>()((set) => ({
  pushNotificationId: null,
  resetPushNotificationId: () => set({ pushNotificationId: null }),
}));

export const setPendingPushReward = (id: string) => usePushRewardStore.setState({ pushNotificationId: id });

const PARAM = "reward_noti_id";

/** Removes the reward's id from a link and stores it until the reward is claimed. */
export function extractAndStripNotificationId(url: string): string {
  const start = url.indexOf("?");
  if (start < 0) return url;
  const path = url.slice(0, start);
  const query = new URLSearchParams(url.slice(start + 1));
  const id = query.get(PARAM);
  if (id) {
    // The id becomes part of a request path.
    if (/^[A-Za-z0-9_-]+$/.test(id)) setPendingCrmReward(id);
    query.delete(PARAM);
  }
  const rest = query.toString();
  return rest ? `${path}?${rest}` : path;
}
