/*
 * Sends edits, deletions and suggestion requests for single messages, and brings the cached list
 * in line after each success. Suggestions have two homes: the message in the cache keeps the
 * texts, and the panel state says which message's texts are open. Opening the panel therefore
 * needs a request only when the message has no texts yet.
 */
import { useMutation } from "@tanstack/react-query";
import { useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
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

/** The suggestions that the reader has opened; without texts while these are being written. */
type Panel = { messageId: string; texts: string[] | null };

/** The room's requests about single messages. Those that fail have told about it. */
export function useCharacterChatMutations({ chatId, newestMessage }: Options) {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { deleteMessageById, patchMessageById } = useCharacterChatMessageListActions(chatId);
  const [panel, setPanel] = useState<Panel | null>(null);

  const edit = useMutation({
    mutationFn: patchCharacterChatMessage,
    // The id is split off to find the cached message; without one in the response the cache stays
    // as it is.
    onSuccess: ({ _id, ...changed }) => _id && patchMessageById(_id, () => changed),
    onError: handleErrorWithToast,
  });
  const remove = useMutation({
    mutationFn: deleteCharacterChatMessage,
    // The cached message goes only after the server has deleted it, so a failed request leaves the
    // list unchanged.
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
      // Compares ids because the reader may have closed the panel or opened it for another message
      // since the request began. The spread keeps the messageId and replaces only the null texts.
      setPanel((open) => (open?.messageId === rerollMessageId ? { ...open, texts: dynamicChipList } : open));
    },
    onError(error, { rerollMessageId }) {
      // Closes the panel that was waiting for this request, which would otherwise stay in its
      // loading state; a panel of another message stays open.
      setPanel((open) => (open?.messageId === rerollMessageId ? null : open));
      handleErrorWithToast(error);
    },
  });

  return {
    editMessage: (messageId: string, message: string) =>
      edit.mutateAsync({ characterChatId: chatId, messageId, message }),
    isEditPending: edit.isPending,
    async deleteMessage(messageId: string) {
      await remove.mutateAsync({ chatId, messageId });
    },
    isDeletePending: remove.isPending,

    getSuggestion() {
      const { _id, role = "", dynamicChipList } = newestMessage ?? {};
      if (!_id || !ANSWERS.includes(role)) return;
      // An empty list counts as no suggestions: [] becomes null, which shows the loading state and
      // asks for new ones, while a list of two texts is shown at once without a request.
      const texts = dynamicChipList?.length ? dynamicChipList : null;
      setPanel({ messageId: _id, texts });
      // Guards against a duplicate request when the panel is reopened for a message whose
      // suggestions are still being requested.
      const isOnItsWay = recommend.isPending && recommend.variables.rerollMessageId === _id;
      if (!texts && !isOnItsWay) recommend.mutate({ characterChatId: chatId, rerollMessageId: _id });
    },
    isSuggestionLoading: panel !== null && panel.texts === null,
    suggestion: panel?.texts ?? null,
    removeSuggestion: () => setPanel(null),
  };
}
