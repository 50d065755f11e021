import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { endingHintQueryKeys } from "@/features/chat/endingHintQueryKeys";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { INITIAL_SNAPSHOTS_INFO, useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { useAnswerFailedApply } from "./useAnswerFailedApply";
import { useApplyEpisodeChatSnapshot } from "./useApplyEpisodeChatSnapshot";
import { useSnapshotUpdateSeenStore } from "./useSnapshotUpdateSeenStore";

type Apply = { toVersion: number; onSuccessExtra?: () => void };

/** Moves a story chat to its story's newest version, and everything on screen with it. */
export function useEpisodeChatSnapshotApplyHandlers({
  chatId,
  characterId,
}: {
  chatId: string;
  characterId: string;
}) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const answerFailedApply = useAnswerFailedApply({
    notFound: "채팅방을 찾을 수 없어요",
    chatName: "EpisodeChat",
    chat: { chatId },
  });
  const { mutateAsync } = useApplyEpisodeChatSnapshot();
  const isInFlight = useRef(false);
  const [isApplying, setIsApplying] = useState(false);

  async function refresh() {
    await queryClient.refetchQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
    await Promise.all(
      [
        chatQueryKeys.getChatParameters(chatId),
        homeQueryKeys.getStory(characterId),
        endingHintQueryKeys.getLatestHint(chatId),
      ].map(({ queryKey }) => queryClient.refetchQueries({ queryKey })),
    );
  }

  async function update({ toVersion, onSuccessExtra }: Apply) {
    try {
      await mutateAsync(chatId);
    } catch (error) {
      answerFailedApply(error as Error);
      return;
    }
    useSnapshotUpdateSeenStore.getState().markSeen(chatId, toVersion);
    useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
    toast({ title: "최신 버전으로 업데이트했어요" });
    onSuccessExtra?.();
    await refresh();
  }

  return {
    /** Until the new version is on screen: before, the old one would ask again. */
    isApplying,
    async apply(options: Apply) {
      if (isInFlight.current) return;
      isInFlight.current = true;
      setIsApplying(true);
      try {
        await update(options);
      } finally {
        isInFlight.current = false;
        setIsApplying(false);
      }
    },
  };
}
