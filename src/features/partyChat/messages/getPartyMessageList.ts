import type { PartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";

type Room = Pick<PartyChatDataState, "partyChatId" | "partyChatStatus" | "userTalkViewEnabled">;

/** The list of messages that the room shows, for reading and for editing: without talk when the reader hides it. */
export const getPartyMessageList = ({ partyChatId, partyChatStatus, userTalkViewEnabled }: Room) =>
  partyChatInfinityQuery.getPartyChatMessageList({
    partyChatId,
    phase: partyChatStatus === "playing" && !userTalkViewEnabled ? "playing" : undefined,
  });
