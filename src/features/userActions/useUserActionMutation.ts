/*
 * Sends a user's action on a work, or its removal, and then adjusts the client's state. `kind`
 * supplies the requests, keys and texts, so one flow serves different kinds of work. After success
 * the cached record is patched without a refetch, a like refreshes the liked list, and a block
 * refetches home data before going to the home screen.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { freePassage } from "@/services/navigation/freePassage";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { applyUserAction } from "./applyUserAction";
import type { ContentUserAction, ReportData, UserAction } from "./records";

export type UserActionKind<Id extends string> = {
  /** The variable that names the work. */
  idName: Id;
  getRecordKey: (id: string) => QueryKey;
  likedList: string;
  blockedText: string;
  /**
   * The id travels under the name in `idName`, so this function must accept it under that same
   * name.
   */
  send: (params: ContentUserAction & Record<Id, string>) => Promise<unknown>;
  undo: (params: { action: UserAction } & Record<Id, string>) => Promise<unknown>;
};

type Variables<Id extends string> = Record<Id, string> & { action: UserAction; reportData?: ReportData };
type Liked = Parameters<typeof applyUserAction>[0];

const DONE = { like: "좋아요가 등록되었어요", dislike: "싫어요가 등록되었어요" };
const UNDONE = { like: "좋아요가 취소되었어요", dislike: "싫어요가 취소되었어요" };

/** Does something with a work, or takes it back, and brings what is on screen into step. */
export function useUserActionMutation<Id extends string>(kind: UserActionKind<Id>, isUndo = false) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { refetchHomeDataWhenBlockAction } = useRefetchHomeData();
  return useMutation({
    // Report fields are lifted to the top level when sending and dropped when undoing. Spreading
    // an absent `reportData` adds nothing.
    mutationFn({ reportData, ...variables }: Variables<Id>) {
      const params = variables as { action: UserAction } & Record<Id, string>;
      return isUndo ? kind.undo(params) : kind.send({ ...params, ...reportData });
    },
    // One after another: a second tap meets what the first has changed.
    scope: { id: kind.likedList },
    onError: handleErrorWithToast,
    async onSuccess(_answer, variables) {
      const { action } = variables;
      const key = kind.getRecordKey(variables[kind.idName]);
      const record = queryClient.getQueryData<Liked>(key);
      // Without a cached record there are no old flags to start from, so the update and the like
      // or dislike toast are both skipped.
      if (record) {
        queryClient.setQueryData(key, applyUserAction(record, action, isUndo));
        if (action === "like" || action === "dislike") toast({ title: (isUndo ? UNDONE : DONE)[action] });
      }
      // Undoing a like changes the list as well, so this has to come before the exit for undo.
      if (action === "like") void queryClient.invalidateQueries({ queryKey: [kind.likedList] });
      if (isUndo) return;
      if (action === "report") toast({ title: "신고가 접수되었어요" });
      if (action !== "block") return;
      // Awaited, so the toast and navigation follow the refetch and do not happen if it rejects.
      await refetchHomeDataWhenBlockAction();
      toast({ title: kind.blockedText });
      freePassage.take(() => navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} }));
    },
  });
}
