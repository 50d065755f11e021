/*
 * Connects the character chat's mutation, error wording and refetches to `useSnapshotApply`. After
 * a successful request the version is marked as seen, the caller's extra step runs, and then the
 * chat and the character are refetched.
 */
import { useQueryClient } from "@tanstack/react-query";
import { characterChatQueryKeys } from "@/features/characterChat/queries";
import { characterQueryKeys } from "@/features/content/characterQueries";
import { useApplyCharacterChatSnapshot } from "./useApplyCharacterChatSnapshot";
import type { ApplySnapshot } from "./useEpisodeChatSnapshotApplyHandlers";
import { useSnapshotApply } from "./useSnapshotApply";
import { useSnapshotUpdateSeenStore } from "./useSnapshotUpdateSeenStore";

/** Moves a chat with a character to the character's newest version. */
export function useCharacterChatSnapshotApplyHandlers({
  chatId,
  characterId,
}: {
  chatId: string;
  characterId: string;
}) {
  const queryClient = useQueryClient();
  const { apply, isApplying } = useSnapshotApply({
    chatId,
    notFound: "채팅방을 찾을 수 없어요",
    chatName: "CharacterChat",
    chat: { chatId },
    mutation: useApplyCharacterChatSnapshot(),
    async refresh() {
      // Awaited in turn, so the character is refetched once the chat is done.
      for (const { queryKey } of [
        characterChatQueryKeys.getCharacterChat(chatId),
        characterQueryKeys.getCharacter(characterId),
      ])
        await queryClient.refetchQueries({ queryKey });
    },
  });
  return {
    isApplying,
    apply: ({ toVersion, onSuccessExtra }: ApplySnapshot) =>
      apply(() => {
        // Reached on success alone, so after a failure the update is still offered.
        useSnapshotUpdateSeenStore.getState().markSeen(chatId, toVersion);
        onSuccessExtra?.();
      }),
  };
}
