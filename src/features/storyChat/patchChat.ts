/*
 * Sends changed fields of a room to the server. The chatId goes into the path and is kept out of
 * the body; the remaining fields are the body.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";
import type { ChatRoomInfo, MaxOutputSetting } from "./records";

export type ChatPatch = {
  chatId: string;
  title?: string;
  userNote?: string;
  isAutoRecommendUserNextMessage?: boolean;
  chatModelId?: string;
  maxOutputSettings?: MaxOutputSetting[];
};

export const patchChat = ({ chatId, ...fields }: ChatPatch) =>
  ApiInstance.TavioGen.patch<ChatRoomInfo>(chatPath(chatId), fields);
