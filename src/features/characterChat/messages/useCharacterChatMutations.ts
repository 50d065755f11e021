import { useMutation } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { deleteCharacterChatMessage } from "@/features/characterChat/api/deleteCharacterChatMessage";
import { patchCharacterChatMessage } from "@/features/characterChat/api/patchCharacterChatMessage";
import { postCharacterMessageRecommendation } from "@/features/characterChat/api/postCharacterMessageRecommendation";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useCharacterChatMessageListActions } from "./useCharacterChatMessageListActions";

const ANSWERS = ["assistant", "starting-set-assistant"];

type Options = {
  chatId: string;
  /** The version on screen of the newest turn: suggestions answer it. */
  newestMessage?: CharacterChatMessage;
};

/** The room's requests about single messages. Those that fail have told about it. */
export function useCharacterChatMutations({ chatId, newestMessage }: Options) {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { deleteMessageById, patchMessageById } = useCharacterChatMessageListActions(chatId);
  const [suggestion, setSuggestion] = useState<string[] | null>(null);

  const edit = useMutation({
    mutationFn: patchCharacterChatMessage,
    onSuccess: ({ _id, ...changed }) => _id && patchMessageById(_id, () => changed),
    onError: handleErrorWithToast,
  });
  const remove = useMutation({
    mutationFn: deleteCharacterChatMessage,
    onSuccess(_nothing, { messageId }) {
      deleteMessageById(messageId);
      toast({ title: "메시지가 삭제되었어요" });
    },
    onError: handleErrorWithToast,
  });
  const recommend = useMutation({
    mutationFn: postCharacterMessageRecommendation,
    onSuccess({ dynamicChipList }, { rerollMessageId }) {
      patchMessageById(rerollMessageId, () => ({ dynamicChipList }));
      setSuggestion(dynamicChipList);
    },
    onError: handleErrorWithToast,
  });

  return {
    async editMessage(messageId: string, content: string) {
      await edit.mutateAsync({ characterChatId: chatId, messageId, message: content });
    },
    async deleteMessage(messageId: string) {
      await remove.mutateAsync({ chatId, messageId });
    },
    isDeletePending: remove.isPending,

    async getSuggestion() {
      const { _id, role = "", dynamicChipList } = newestMessage ?? {};
      if (!_id || !ANSWERS.includes(role) || recommend.isPending) return;
      if (dynamicChipList?.length) setSuggestion(dynamicChipList);
      else await recommend.mutateAsync({ characterChatId: chatId, rerollMessageId: _id }).catch(() => {});
    },
    isSuggestionLoading: recommend.isPending,
    suggestion,
    removeSuggestion: () => setSuggestion(null),
  };
}
