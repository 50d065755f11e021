/*
 * Connects the story chat's mutation, error wording and refetches to `useSnapshotApply`. Once the
 * request succeeds, the version is marked as seen, the snapshot store goes back to its initial
 * info and the caller's extra step runs. The refetch comes after these, so they don't wait for it.
 */
import { useQueryClient } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { endingHintQueryKeys } from "@/features/storyChat/hints";
import { chatQueryKeys } from "@/features/storyChat/queries";
import { INITIAL_SNAPSHOTS_INFO, useSnapshots } from "@/features/storyChat/snapshots";
import { useApplyEpisodeChatSnapshot } from "./useApplyEpisodeChatSnapshot";
import { useSnapshotApply } from "./useSnapshotApply";
import { useSnapshotUpdateSeenStore } from "./useSnapshotUpdateSeenStore";

/**
 * `toVersion` only feeds the seen mark, as the request carries no version.
 */
export type ApplySnapshot = { toVersion: number; onSuccessExtra?: () => void };

/** Moves a story chat to its story's newest version, and everything on screen with it. */
export function useEpisodeChatSnapshotApplyHandlers({
  chatId,
  characterId,
}: {
  chatId: string;
  /**
   * Serves as the story's id in `homeQueryKeys.getStory`.
   */
  characterId: string;
}) {
  const queryClient = useQueryClient();
  const { apply, isApplying } = useSnapshotApply({
    chatId,
    notFound: "채팅방을 찾을 수 없어요",
    chatName: "EpisodeChat",
    chat: { chatId },
    mutation: useApplyEpisodeChatSnapshot(),
    async refresh() {
      // Finishes before the parameters, the story and the latest hint are refetched together.
      await queryClient.refetchQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
      await Promise.all(
        [
          chatQueryKeys.getChatParameters(chatId),
          homeQueryKeys.getStory(characterId),
          endingHintQueryKeys.getLatestHint(chatId),
        ].map(({ queryKey }) => queryClient.refetchQueries({ queryKey })),
      );
    },
  });
  return {
    isApplying,
    apply: ({ toVersion, onSuccessExtra }: ApplySnapshot) =>
      apply(() => {
        useSnapshotUpdateSeenStore.getState().markSeen(chatId, toVersion);
        // Values of the old version mustn't stay on screen.
        useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
        onSuccessExtra?.();
      }),
  };
}
