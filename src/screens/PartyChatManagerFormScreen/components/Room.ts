import type { ChatModel } from "@/features/chat/records";
import type { PartyChatInfo } from "@/features/partyChat/records";

/** What the host decides before the party opens. */
export type Room = Pick<PartyChatInfo, "visibility" | "title" | "maxMemberCount"> & { chatModel?: ChatModel };
