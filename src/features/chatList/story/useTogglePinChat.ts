import { type PinnableList, useTogglePin } from "@/features/chatList/useTogglePin";
import { patchPinChat } from "@/features/storyRooms/api/patchPinChat";
import { patchUnpinChat } from "@/features/storyRooms/api/patchUnpinChat";
import type { EpisodeChatRoomListItem } from "@/features/storyRooms/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Pins a story chat to the top of the list that shows it, or lets it go. */
export const useTogglePinChat = (list: PinnableList<EpisodeChatRoomListItem>) =>
  useTogglePin({
    list,
    pin: patchPinChat,
    unpin: patchUnpinChat,
    onPin: ({ _id, story }) =>
      Analytics.logEvent("done_chat_room_pin", {
        character_id: story._id,
        character_name: story.name,
        chat_id: _id,
        feature_name: "character",
        service_detail: "chat",
      }),
  });
