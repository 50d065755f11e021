/*
 * Checks both what is left of a link and which reward is stored.
 */
import { extractAndStripNotificationId } from "./extractAndStripNotificationId";
import { useCrmRewardStore } from "./useCrmRewardStore";

// `b c` returns as `b+c` because the query is written anew.
test.each([
  ["feed/7", "feed/7", null],
  ["feed/7?reward_noti_id=9", "feed/7", "9"],
  ["feed/7?reward_noti_id=9&a=b c", "feed/7?a=b+c", "9"],
  ["feed/7?reward_noti_id=", "feed/7?reward_noti_id=", null],
  // The id becomes part of a request's path.
  ["feed/7?reward_noti_id=../../cash", "feed/7", null],
])("%p becomes %p with the reward %p", (link, rest, id) => {
  // The store is shared by the cases, so an earlier id would spoil those that expect null.
  useCrmRewardStore.getState().resetCrmNotificationId();
  expect(extractAndStripNotificationId(link)).toBe(rest);
  expect(useCrmRewardStore.getState().crmNotificationId).toBe(id);
});
