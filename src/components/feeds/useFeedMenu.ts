/*
 * Adds analytics to the post menu by handing logging callbacks to usePressFeedMore.
 */
import type { FeedPost } from "@/features/feeds/records";
import { logFeedEvent } from "./logFeedEvent";
import { usePressFeedMore } from "./usePressFeedMore";

/** The menu of a post, with its events. */
export function useFeedMenu(feed: FeedPost | undefined, onDeleted?: () => void) {
  const log = (name: string, properties = {}) => logFeedEvent(name, { feed_id: feed?._id, ...properties });
  const logItem = (btn_type: string) => log("click_profile_feed_action_item", { btn_type });
  return usePressFeedMore(feed, {
    onPressMore: () => log("click_profile_feed_action_btn"),
    onPressEdit: () => logItem("edit"),
    onPressDelete: () => logItem("delete"),
    // Runs after the deletion request has succeeded. The caller's callback comes before the event,
    // so an error thrown there would keep the event from being logged.
    onDeleted() {
      onDeleted?.();
      log("delete_feed");
    },
  });
}
