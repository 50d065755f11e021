/*
 * Sets up useDeleteRooms for a batch of party chats, with one request and one cache edit for the
 * whole batch.
 */
import { showDeletionFailure } from "@/features/chatList/showDeletionFailure";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { deletePartyChats } from "@/features/partyChat/api/deletePartyChats";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";

/** Leaves several parties at once; those that the reader hosts end. */
export const useDeletePartyChats = () =>
  useDeleteRooms({
    keys: [partyChatInfinityQuery.getPartyChatRoomList._def],
    field: "userPartyChats",
    // The variables are already the ids, so request and cache edit get the same array.
    getIds: (userPartyChatIds: string[]) => userPartyChatIds,
    request: deletePartyChats,
    success: "채팅방이 삭제되었어요",
    // Without an argument the dialog says "채팅방".
    onFailure: () => showDeletionFailure(),
  });
