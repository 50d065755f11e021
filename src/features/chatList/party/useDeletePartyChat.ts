/*
 * Sets up useDeleteRooms for one party chat, so that a successful request is followed by edits of
 * the cached party lists.
 */
import { showDeletionFailure } from "@/features/chatList/showDeletionFailure";
import { useDeleteRooms } from "@/features/chatList/useDeleteRooms";
import { deletePartyChat } from "@/features/partyChat/api/deletePartyChat";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";

/** Leaves a party; its host ends it. */
export const useDeletePartyChat = () =>
  useDeleteRooms({
    keys: [partyChatInfinityQuery.getPartyChatRoomList._def],
    field: "userPartyChats",
    // Cache edits take a list, so { userPartyChatId: "a" } becomes ["a"].
    getIds: ({ userPartyChatId }: { userPartyChatId: string }) => [userPartyChatId],
    request: deletePartyChat,
    success: "파티챗이 삭제되었어요",
    // Replaces the default "채팅방" in the dialog's title and description.
    onFailure: () => showDeletionFailure("파티챗"),
  });
