/*
 * Fetches the emojis; `emojis` may be absent, so readers need a fallback.
 */
import type { PartyChatEmoji } from "@/features/partyChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPartyChatEmojis = () =>
  ApiInstance.TavioGen.get<{ emojis?: PartyChatEmoji[] }>("/party-chat-emojis");
