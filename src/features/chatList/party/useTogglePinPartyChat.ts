/*
 * Supplies useTogglePin with the party endpoints and a log event, while the caller passes in the
 * list whose rows are moved or removed.
 */
import { type PinnableList, useTogglePin } from "@/features/chatList/useTogglePin";
import { postPinUserPartyChat } from "@/features/partyChat/api/postPinUserPartyChat";
import { postUnpinUserPartyChat } from "@/features/partyChat/api/postUnpinUserPartyChat";
import type { UserPartyChat } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

export const useTogglePinPartyChat = (list: PinnableList<UserPartyChat>) =>
  useTogglePin({
    list,
    pin: postPinUserPartyChat,
    unpin: postUnpinUserPartyChat,
    // Runs only when pinning, before the request is sent. The character fields come from the
    // party's story, but chat_id is the row's own _id.
    onPin: ({ _id, partyChat: { story } }) =>
      Analytics.logEvent("done_chat_room_pin", {
        character_id: story._id,
        character_name: story.name,
        chat_id: _id,
        feature_name: "party_chat",
        service_detail: "chat",
      }),
  });
