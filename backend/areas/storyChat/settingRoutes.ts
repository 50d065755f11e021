import type { ChatDefaultSetting } from "@/features/chat/records";
import type { Area } from "../../core/Area";
import { drawModel } from "./drawModel";

const FIRST: ChatDefaultSetting = { maxOutputPreference: "CREATOR_RECOMMENDED", maxOutputSettings: [] };

/** What new rooms start from, and what holds for all rooms. */
export const chatSettingRoutes: Area = ({ pictures, services: { gen } }) => {
  pictures.add("models", drawModel);
  const saved = new Map<string, object>();
  for (const [path, first] of Object.entries({ "default-chat-setting": FIRST, "global-chat-setting": {} })) {
    const read = (userId: string) => ({ ...first, ...saved.get(`${userId} ${path}`) });
    gen.get(`/v3/chats/${path}`, ({ user }) => read(user.id));
    gen.post(`/v3/chats/${path}`, ({ user, body }) => {
      saved.set(`${user.id} ${path}`, { ...read(user.id), ...body });
    });
  }
};
