import { useRoomList } from "@/features/chatList/useRoomList";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";

/** The reader's memberships of parties. */
export const useGetPartyChatRoomList = () =>
  useRoomList(partyChatInfinityQuery.getPartyChatRoomList({}), "userPartyChats");
