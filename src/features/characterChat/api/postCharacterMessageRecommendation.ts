/*
 * Asks for a recommended next message; both ids go in the body, and the address lies under
 * `/characters`.
 */
import type { CharacterChatRecommendation } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Body = { characterChatId: string; rerollMessageId: string };

export const postCharacterMessageRecommendation = (body: Body) =>
  ApiInstance.TavioGen.post<CharacterChatRecommendation>("/characters/auto-gen/recommend-next-message", body);
