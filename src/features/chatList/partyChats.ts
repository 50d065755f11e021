/*
 * Binds the shared room hooks to party chats: loading the list, deleting one or several rooms, and
 * pinning. The deletions reach the cached pages through the list query's key prefix and the field
 * "userPartyChats", which must stay the field that the list hook reads.
 */
import {
  deletePartyChat,
  deletePartyChats,
  postPinUserPartyChat,
  postUnpinUserPartyChat,
} from "@/features/partyChat/api";
import { partyChatInfinityQuery } from "@/features/partyChat/queries";
import type { UserPartyChat } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { type PinnableList, showDeletionFailure, useDeleteRooms, useTogglePin } from "./roomActions";
import { useRoomList } from "./roomList";

/** Leaves a party, or ends it if the user is its host. */
export const useDeletePartyChat = () =>
  useDeleteRooms({
    keys: [partyChatInfinityQuery.getPartyChatRoomList._def],
    field: "userPartyChats",
    // Turns the single id into the array that removeItems expects, while the request still gets
    // the whole object.
    getIds: ({ userPartyChatId }: { userPartyChatId: string }) => [userPartyChatId],
    request: deletePartyChat,
    success: "파티챗이 삭제되었어요",
    // Names the party chat in the dialog instead of the default "채팅방".
    onFailure: () => showDeletionFailure("파티챗"),
  });

/** Leaves several parties. Those hosted by the user end. */
export const useDeletePartyChats = () =>
  useDeleteRooms({
    keys: [partyChatInfinityQuery.getPartyChatRoomList._def],
    field: "userPartyChats",
    getIds: (userPartyChatIds: string[]) => userPartyChatIds,
    request: deletePartyChats,
    success: "채팅방이 삭제되었어요",
    onFailure: () => showDeletionFailure(),
  });

/**
 * Loads only while a user is signed in; for guests, refetch does nothing.
 */
export const useGetPartyChatRoomList = () =>
  useRoomList(partyChatInfinityQuery.getPartyChatRoomList({}), "userPartyChats");

export const useTogglePinPartyChat = (list: PinnableList<UserPartyChat>) =>
  useTogglePin({
    list,
    pin: postPinUserPartyChat,
    unpin: postUnpinUserPartyChat,
    // Logged for pins only, as soon as the row has been moved to the top.
    onPin: ({ _id, partyChat: { story } }) =>
      Analytics.logEvent("done_chat_room_pin", {
        character_id: story._id,
        character_name: story.name,
        chat_id: _id,
        feature_name: "party_chat",
        service_detail: "chat",
      }),
  });
