import type { ChatModel } from "@/features/chat/records";
import { findChatModel } from "../../seed/chatModels";

/** What newcomers are to try. */
export const MISSION_MODEL = findChatModel("aurora") as ChatModel;
