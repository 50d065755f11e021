/*
 * Runs the deletion of one message and then brings the screen in line with it. After the server
 * has agreed, the row leaves the cached list, the ending hint is refetched for stories with
 * endings, the caller is told, and the stats move for stories with parameters. The row is removed
 * from the room in the chat context, while hint and stats use the chatId passed in, so both must
 * name the same room.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  resetSnapshots,
  updateSnapshotsOnDeleteMessage,
} from "@/features/storyChat/snapshots/updateSnapshots";
import { useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { deleteChatMessage } from "@/features/storyRooms/api/deleteChatMessage";
import { endingHintQueryKeys } from "@/features/storyRooms/endingHintQueryKeys";
import { logStatChanges } from "./logStatChanges";
import { useEpisodeChatMessageListActions } from "./useEpisodeChatMessageListActions";

type Variables = { chatId: string; messageId: string; onSuccessCallback?: () => void };

/**
 * With this key other components can watch the deletion, for example through useIsMutating.
 */
export const deleteEpisodeChatMessageMutationKey = ["episodeChat", "deleteMessage"];

/** Deletes a message of the open room and updates the displayed stats. */
export function useDeleteEpisodeChatMessage() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { characterInfo, hasEnding, hasParameters } = useEpisodeChatDataState();
  const { deleteMessageById } = useEpisodeChatMessageListActions();

  function moveStats({ chatId, messageId }: Variables) {
    // Read before the update, so that the log can compare the stats from before the deletion with
    // those shown after it.
    const old = useSnapshots.getState().snapshotsInfo;
    const shown = updateSnapshotsOnDeleteMessage(queryClient, chatId, messageId);
    // Without a result there is nothing to compare: the snapshots are reset and no change is
    // logged.
    if (shown)
      logStatChanges({
        changeType: "delete",
        characterInfo,
        chatId,
        messageId,
        old,
        snapshots: shown.parameterSnapshots,
      });
    else resetSnapshots(queryClient, chatId);
  }

  return useMutation({
    mutationKey: deleteEpisodeChatMessageMutationKey,
    mutationFn: deleteChatMessage,
    onSuccess(_nothing, variables: Variables) {
      toast({ title: "메시지가 삭제되었어요" });
      deleteMessageById(variables.messageId);
      if (hasEnding) {
        const { queryKey } = endingHintQueryKeys.getLatestHint(variables.chatId);
        // Not awaited, so the callback and the stats don't wait for the hint.
        queryClient.invalidateQueries({ queryKey });
      }
      variables.onSuccessCallback?.();
      if (hasParameters) moveStats(variables);
    },
    onError: handleErrorWithToast,
  });
}
