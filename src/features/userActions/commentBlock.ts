/*
 * Turns comments on the user's own character or story on or off through one shared mutation. The
 * exported hooks supply what differs: the id's variable name, the record's query key, the request
 * and, for characters, a screen name. After the server accepts, the change is logged, dependent
 * queries are marked stale and a toast names the new state. A failure leaves the cache as it is.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { patchStory } from "@/features/content/api";
import { myContentsQueryKeys } from "@/features/myContent/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";
import { patchCharacterCommentBlock } from "./api";
import { characterActions, storyActions } from "./userActions";

/**
 * `characterName`, `type` and `index` serve analytics and are not sent with the change.
 */
type Change = { isCommentBlocked: boolean; characterName: string; type: string; index: number };
type Options<Id extends string> = {
  idName: Id;
  getRecordKey: (id: string) => QueryKey;
  send: (params: { isCommentBlocked: boolean } & Record<Id, string>) => Promise<unknown>;
  screenName?: string;
};

/** Enables or disables comments of the user's own work. */
function useCommentBlockMutation<Id extends string>({ idName, getRecordKey, send, screenName }: Options<Id>) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // Both kinds of work log under the same property names, so for a story `character_id` holds the
  // story id.
  const getProperties = (change: Change & Record<Id, string>) => ({
    btn_type: change.type,
    character_id: change[idName],
    character_name: change.characterName,
    feature_name: "my_character",
    index: change.index,
    is_comment_blocked: change.isCommentBlocked,
    service_detail: "my_character",
    ...(screenName && { screen_name: screenName }),
  });
  return useMutation({
    // The cast is needed because TypeScript widens an object with a computed generic key to a
    // string index.
    mutationFn: (change: Change & Record<Id, string>) =>
      send({ isCommentBlocked: change.isCommentBlocked, [idName]: change[idName] } as Parameters<
        typeof send
      >[0]),
    onError(error, change) {
      // Other errors skip this log but still reach the toast below.
      if (error instanceof NetworkError) {
        Analytics.logEvent("expose_my_character_edit_error_modal", {
          ...getProperties(change),
          error_msg: error.userMessage,
        });
      }
      handleErrorWithToast(error);
    },
    onSuccess(_answer, change) {
      Analytics.logEvent("done_my_character_edit", getProperties(change));
      const stale: QueryKey[] = [
        ["getMyContents"],
        myContentsQueryKeys.getMyTempStories.queryKey,
        myContentsQueryKeys.getMyTempCharacters.queryKey,
        getRecordKey(change[idName]),
      ];
      // Not awaited, so the toast does not wait for refetches. Keys match by prefix:
      // `["getMyContents"]` also covers longer keys that start with it.
      for (const queryKey of stale) void queryClient.invalidateQueries({ queryKey });
      toast({ title: change.isCommentBlocked ? "댓글 기능을 닫았어요" : "댓글 기능을 열었어요" });
    },
  });
}

export const usePatchCharacterCommentBlock = (screenName: string) =>
  useCommentBlockMutation({
    idName: characterActions.idName,
    getRecordKey: characterActions.getRecordKey,
    send: patchCharacterCommentBlock,
    screenName,
  });

export const usePatchStoryCommentBlock = () =>
  useCommentBlockMutation({
    idName: storyActions.idName,
    getRecordKey: storyActions.getRecordKey,
    send: patchStory,
  });
