/*
 * Switches a room's contact setting, with `chatId` in the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export type ContactSetting = { isEnabled: boolean };

export const postCharacterChatContactSetting = (body: ContactSetting & { chatId: string }) =>
  ApiInstance.TavioGen.post<ContactSetting>("/character-chats/contact-setting", body);
