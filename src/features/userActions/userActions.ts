/*
 * Lets the user like, dislike, report or block a story or character, and take such an action back.
 * The exported hooks bind one shared mutation to a kind of work and a direction. A call goes to
 * the kind's `send` or `undo`; once the server accepts, `applyUserAction` works out the cached
 * record's new state and the follow-up for that action runs. Nothing is changed ahead of the
 * answer, so a failed request needs no rollback.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { characterQueryKeys } from "@/features/content/characterQueries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import {
  deleteCharacterUserActions,
  deleteStoryUserActions,
  postCharacterUserActions,
  postStoryUserActions,
} from "./api";
import type { ContentUserAction, ReportData, UserAction } from "./records";

type LikeState = { isLiked: boolean; isDisliked: boolean; likeCount: number };

/** Updates a cached work after an action or its undo. Counts only change with the state. */
export function applyUserAction<Work extends LikeState>(
  work: Work,
  action: UserAction,
  isUndo = false,
): Work {
  // A like sets the flag and its undo clears it; a new dislike clears it too. Undoing a dislike
  // keeps the old value, so it does not bring back an earlier like.
  const isLiked = action === "like" ? !isUndo : action === "dislike" && !isUndo ? false : work.isLiked;
  const isDisliked = action === "dislike" ? !isUndo : action === "like" && !isUndo ? false : work.isDisliked;
  // The count moves by new flag minus old flag. Liking an unliked work at 9 gives 9 + 1 - 0 = 10;
  // liking it again gives 10 + 1 - 1 = 10.
  const likeCount = work.likeCount + Number(isLiked) - Number(work.isLiked);
  // Returns a copy, because cached query data must not be mutated and observers notice a new
  // reference.
  return { ...work, isLiked, isDisliked, likeCount };
}

type UserActionKind<Id extends string> = {
  /** Name of the work's id in the variables. */
  idName: Id;
  getRecordKey: (id: string) => QueryKey;
  /**
   * Serves as the first part of the liked list's query key and as the mutation scope, so doing and
   * undoing share one queue per kind.
   */
  likedList: string;
  blockedText: string;
  send: (params: ContentUserAction & Record<Id, string>) => Promise<unknown>;
  undo: (params: { action: UserAction } & Record<Id, string>) => Promise<unknown>;
};

type Variables<Id extends string> = Record<Id, string> & { action: UserAction; reportData?: ReportData };

const DONE_TEXTS = { like: "좋아요가 등록되었어요", dislike: "싫어요가 등록되었어요" };
const UNDONE_TEXTS = { like: "좋아요가 취소되었어요", dislike: "싫어요가 취소되었어요" };

/** Sends an action or its undo, then updates the cache. */
function useUserActionMutation<Id extends string>(kind: UserActionKind<Id>, isUndo = false) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { refetchHomeDataWhenBlockAction } = useRefetchHomeData();
  return useMutation({
    // `reportData` is taken out first so that its fields go out flat beside `action` and the id.
    // An undo leaves them out.
    mutationFn({ reportData, ...variables }: Variables<Id>) {
      const params = variables as { action: UserAction } & Record<Id, string>;
      return isUndo ? kind.undo(params) : kind.send({ ...params, ...reportData });
    },
    // Runs mutations one after another, so that a second tap builds on the first.
    scope: { id: kind.likedList },
    onError: handleErrorWithToast,
    async onSuccess(_answer, variables) {
      const { action } = variables;
      const key = kind.getRecordKey(variables[kind.idName]);
      const record = queryClient.getQueryData<LikeState>(key);
      if (record) {
        // Works on the record as cached when the answer arrives, not as it was at the tap, so
        // queued actions add up.
        queryClient.setQueryData(key, applyUserAction(record, action, isUndo));
        if (action === "like" || action === "dislike")
          toast({ title: (isUndo ? UNDONE_TEXTS : DONE_TEXTS)[action] });
      }
      // Matches by prefix, so liked-list queries with further key parts are refreshed too. It
      // stands before the undo exit because removing a like also changes the list.
      if (action === "like") void queryClient.invalidateQueries({ queryKey: [kind.likedList] });
      if (isUndo) return;
      if (action === "report") toast({ title: "신고가 접수되었어요" });
      if (action !== "block") return;
      // The mutation stays pending during this wait, which also holds back the next one in the
      // same scope.
      await refetchHomeDataWhenBlockAction();
      toast({ title: kind.blockedText });
      bypassLeaveGuards(() =>
        navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} }),
      );
    },
  });
}

export const storyActions: UserActionKind<"storyId"> = {
  idName: "storyId",
  getRecordKey: (id) => homeQueryKeys.getStory(id).queryKey,
  likedList: "getLikedStories",
  blockedText: "스토리가 차단되었어요",
  send: postStoryUserActions,
  undo: deleteStoryUserActions,
};

export const characterActions: UserActionKind<"characterId"> = {
  idName: "characterId",
  getRecordKey: (id) => characterQueryKeys.getCharacter(id).queryKey,
  likedList: "getLikedCharacters",
  blockedText: "캐릭터가 차단되었어요",
  send: postCharacterUserActions,
  undo: deleteCharacterUserActions,
};

export const useDeleteCharacterUserActions = () => useUserActionMutation(characterActions, true);

export const useDeleteStoryUserActions = () => useUserActionMutation(storyActions, true);

export const useMutateCharacterUserActions = () => useUserActionMutation(characterActions);

export const useMutateStoryUserActions = () => useUserActionMutation(storyActions);
