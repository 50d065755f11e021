import { useMutationState } from "@tanstack/react-query";

/** For the changes of a chat room whose variables are `{ params: { chatId, chatModelId } }`. */
export const ROOM_PATCH_KEY = ["patchRoom"];

type Variables = { params: { chatId: string; chatModelId?: string } };

/** The chat mode that is being saved for a room: it is shown, with its price, from the press on. */
export const useChosenChatModelId = (chatId: string) =>
  useMutationState({
    filters: { mutationKey: ROOM_PATCH_KEY, status: "pending" },
    select: ({ state }) => (state.variables as Variables).params,
  }).findLast((params) => params.chatId === chatId && params.chatModelId)?.chatModelId;
