import { useState } from "react";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { usePatchCharacterChat } from "@/features/characterChat/room/usePatchCharacterChat";
import { chatModelChoice } from "@/features/chat/models/chatModelChoice";
import type { ChatModel } from "@/features/chat/records";

/** The room's chat mode and the sheet that changes it. */
export function useRoomModel({ isBusy }: { isBusy: boolean }) {
  const { chat, chatId, currentChatModel } = useCharacterChatSocket();
  const { mutateAsync: patchRoom } = usePatchCharacterChat();
  const [isModelSelectBottomSheetVisible, setIsModelSelectBottomSheetVisible] = useState(false);

  const save = ({ _id: chatModelId }: ChatModel) =>
    chatModelChoice.save(chatId, patchRoom({ params: { chatId, chatModelId } }));

  return {
    isModelSelectBottomSheetVisible,
    setIsModelSelectBottomSheetVisible,
    onPressModelSelect: () => !isBusy,
    onPressModel(model: ChatModel) {
      setIsModelSelectBottomSheetVisible(false);
      if (model._id !== chat.chatModelId || chatModelChoice.isBeingSaved(chatId)) save(model);
    },
    /** Of a room whose own mode is gone the replacement is shown: it answers, at the price that stands there. */
    keepShownModel() {
      const isSaved = currentChatModel?._id === chat.chatModelId || chatModelChoice.isBeingSaved(chatId);
      if (currentChatModel && !isSaved) save(currentChatModel);
    },
  };
}
