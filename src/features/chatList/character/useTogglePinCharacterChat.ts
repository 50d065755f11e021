/*
 * Supplies the shared pin toggle with the two requests for chats with characters, one to pin and
 * one to unpin, and with the analytics event for pinning. The caller passes in the list it shows.
 */
import { patchPinCharacterChat } from "@/features/characterChat/api/patchPinCharacterChat";
import { patchUnpinCharacterChat } from "@/features/characterChat/api/patchUnpinCharacterChat";
import type { ListedCharacterChat } from "@/features/characterChat/records";
import { type PinnableList, useTogglePin } from "@/features/chatList/useTogglePin";
import { Analytics } from "@/services/analytics/Analytics";

export const useTogglePinCharacterChat = (list: PinnableList<ListedCharacterChat>) =>
  useTogglePin({
    list,
    pin: patchPinCharacterChat,
    unpin: patchUnpinCharacterChat,
    // The event is built from the listed chat, so it needs no further request.
    onPin: ({ _id, character }) =>
      Analytics.logEvent("done_chat_room_pin", {
        character_id: character._id,
        character_name: character.name,
        chat_id: _id,
        feature_name: "single_character",
        service_detail: "chat",
      }),
  });
