import { ApiInstance } from "@/services/http/ApiInstance";

/** Tells that what the character wrote of its own accord has been seen. */
export const postCharacterChatCheckContactMessage = (body: { chatId: string }) =>
  ApiInstance.TavioGen.post<void>("/character-chats/check-contact-message", body);
