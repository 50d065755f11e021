/*
 * Gives a post form its submit function and busy flag. `save` runs `send`, which creates or
 * changes the post and hands back the toast title and log event for that case; only then are the
 * lists marked stale, the event logged and the toast shown. An error becomes a toast and `false`
 * instead of a rejection.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { logFeedEvent } from "@/components/feeds/logFeedEvent";
import { postFeed, putFeed } from "@/features/feeds/api";
import { feedInfiniteQueries, feedQueries } from "@/features/feeds/queries";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Publishes a post, or with `feedId` its change. After a failure the text stays. */
export function useSaveFeed(feedId?: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isSaving, setSaving] = useState(false);

  async function send(content: string) {
    if (!feedId) {
      const answer = await postFeed(content);
      return { title: "게시물이 올라갔어요", event: { post_type: "add", feed_id: answer.feedId } };
    }
    await putFeed(feedId, content);
    // Not awaited, so refetching this post doesn't hold up the save.
    void queryClient.invalidateQueries({ queryKey: feedQueries.getFeed(feedId).queryKey });
    // `getState()` reads the user at this moment without subscribing the hook to the store; with
    // no user, `creator_id` is undefined.
    const creator_id = useCurrentUserStore.getState().currentUser?.zorliUid;
    return { title: "게시물이 수정되었어요", event: { post_type: "edit", feed_id: feedId, creator_id } };
  }

  /** True once it is published. */
  async function save(content: string): Promise<boolean> {
    setSaving(true);
    try {
      const { title, event } = await send(content);
      // Query keys match by prefix, so `_def` covers the lists whatever their parameters.
      void queryClient.invalidateQueries({ queryKey: feedInfiniteQueries.getFeeds._def });
      logFeedEvent("complete_feed_post", event);
      toast({ title });
      return true;
    } catch (error) {
      handleErrorWithToast(error);
      return false;
    } finally {
      setSaving(false);
    }
  }
  return { isSaving, save };
}
