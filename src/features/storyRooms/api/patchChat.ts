/*
 * Changes settings of one room and returns its info. `chatId` picks the room and the remaining
 * fields form the body, so a caller passes just those to change.
 */
import type { MaxOutputSetting, UserNote } from "@/features/chat/records";
import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { chatPath } from "./chatPath";

export type ChatPatch = {
  chatId: string;
  title?: string;
  chatProfileId?: string;
  userNote?: UserNote;
  isAutoRecommendUserNextMessage?: boolean;
  chatModelId?: string;
  maxOutputSettings?: MaxOutputSetting[];
};

export const patchChat = ({ chatId, ...fields }: ChatPatch) =>
  ApiInstance.TavioGen.patch<ChatRoomInfo>(chatPath(chatId), fields);
