import type { ChatModel } from "@/features/chat/records";
import { findChatModel } from "../../seed/chatModels";

/** Chat model that new users try in their mission. */
export const MISSION_MODEL = findChatModel("aurora") as ChatModel;
