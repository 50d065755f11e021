import { useMutation, useQueryClient } from "@tanstack/react-query";
import { postCharacterChatCheckContactMessage } from "./api/postCharacterChatCheckContactMessage";

/** Gives a function that marks the character's own messages as seen, so that the chat list counts anew. */
export function useCheckCharacterChatContactMessage({ chatId }: { chatId?: string }) {
  const queryClient = useQueryClient();
  const { mutate } = useMutation({
    async mutationFn() {
      if (!chatId) throw new Error("chatId is required");
      await postCharacterChatCheckContactMessage({ chatId });
    },
    onSuccess: () => queryClient.invalidateQueries({ queryKey: ["getCharacterChatRoomList"] }),
  });
  return () => mutate();
}
