import { setPendingCrmReward } from "./useCrmRewardStore";

const PARAM = "reward_noti_id";

/** Takes the reward out of an incoming link and keeps it to be claimed. */
export function extractAndStripNotificationId(url: string): string {
  const start = url.indexOf("?");
  if (start < 0) return url;
  const path = url.slice(0, start);
  const query = new URLSearchParams(url.slice(start + 1));
  const id = query.get(PARAM);
  if (id) {
    // The id becomes part of a request's path.
    if (/^[A-Za-z0-9_-]+$/.test(id)) setPendingCrmReward(id);
    query.delete(PARAM);
  }
  const rest = query.toString();
  return rest ? `${path}?${rest}` : path;
}
