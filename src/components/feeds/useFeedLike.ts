/*
 * Turns a tap on the like button into a cache change first and a request second. A press is
 * logged, stopped for guests, shown in the cache and then sent; a failed request restores the
 * earlier state and shows a toast. The debounce drops quick repeats, and `isSending` blocks
 * presses while a slower request is still running.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { deleteFeedLike, postFeedLike } from "@/features/feeds/api";
import { feedInfiniteQueries, feedQueries, patchFeedInCache } from "@/features/feeds/queries";
import type { FeedPost } from "@/features/feeds/records";
import { useGateAction } from "@/features/session/useGateAction";
import { logFeedEvent } from "./logFeedEvent";

type Options = {
  feedId: string;
  currentIsLiked: boolean;
  disabled: boolean;
  /** Refetches the post and the lists. */
  cacheCleanWhenSuccess?: boolean;
};

const DOUBLE_TAP_MS = 250;

/**
 * Returns the same object if the post is already in the wanted state, so its count can't move
 * twice. A post with 4 likes goes to 5 when liked, and back to 4 if the request fails.
 */
const setLiked = (isLiked: boolean) => (post: FeedPost) =>
  post.isLiked === isLiked ? post : { ...post, isLiked, likeCount: post.likeCount + (isLiked ? 1 : -1) };

/** Likes or unlikes a post with an optimistic update. */
export function useFeedLike({
  feedId,
  currentIsLiked,
  disabled,
  cacheCleanWhenSuccess = false,
}: Options): () => void {
  const queryClient = useQueryClient();
  const { isGuest, runGate } = useGateAction();
  const { handleErrorWithToast } = useApiErrorHandler();
  // A ref, because the next press must see the change at once, without waiting for a render.
  const isSending = useRef(false);

  const reload = useDebouncedCallback(() => {
    // Query keys match by prefix, so every list whose key starts with `_def` is marked stale.
    for (const queryKey of [feedInfiniteQueries.getFeeds._def, feedQueries.getFeed(feedId).queryKey])
      void queryClient.invalidateQueries({ queryKey });
  });

  async function press() {
    if (isSending.current || disabled) return;
    // Sent before the guest check, so presses by guests are logged too. The `service_detail` given
    // here replaces the default in logFeedEvent.
    logFeedEvent("click_feed_like_btn", { feed_id: feedId, is_cancel: currentIsLiked, service_detail: "" });
    if (isGuest) return runGate();
    isSending.current = true;
    const show = (isLiked: boolean) => patchFeedInCache(queryClient, feedId, setLiked(isLiked));
    show(!currentIsLiked);
    try {
      await (currentIsLiked ? deleteFeedLike(feedId) : postFeedLike(feedId));
      if (cacheCleanWhenSuccess) reload();
    } catch (error) {
      show(currentIsLiked);
      handleErrorWithToast(error);
    } finally {
      isSending.current = false;
    }
  }
  return useDebouncedCallback(() => void press(), [], DOUBLE_TAP_MS, { leading: true, trailing: false });
}
