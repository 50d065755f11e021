import type { ChatDefaultSetting, ChatGlobalSetting } from "@/features/chat/records";
import type { Area } from "../../core/createService";
import { defaultChatModel, findChatModel } from "../../seed/chatModels";
import { drawModelIcon, getCreatorSettings, readMaxOutputSettings } from "../chats/chatModels";
import { readUserNote } from "../chats/userNotes";
import type { ChatRoom } from "./createChats";

type Settings = { "default-chat-setting": ChatDefaultSetting; "global-chat-setting": ChatGlobalSetting };

const FIRST: Settings = {
  "default-chat-setting": {
    chatModelId: defaultChatModel._id,
    maxOutputPreference: "CREATOR_RECOMMENDED",
    maxOutputSettings: [],
  },
  "global-chat-setting": {},
};

/** What new rooms start from, and what holds for all rooms of a person. */
export function createChatSettings() {
  const saved = new Map<string, object>();
  const read = <Name extends keyof Settings>(userId: string, name: Name): Settings[Name] => ({
    ...FIRST[name],
    ...saved.get(`${userId} ${name}`),
  });
  return {
    read,
    save(userId: string, name: keyof Settings, change: object) {
      saved.set(`${userId} ${name}`, { ...read(userId, name), ...change });
    },
    /** What a new room of a story begins with. */
    getStart(
      userId: string,
      storyId: string,
    ): Pick<ChatRoom, "chatModelId" | "maxOutputSettings"> & Partial<Pick<ChatRoom, "userNote">> {
      const own = read(userId, "default-chat-setting");
      const choice = getCreatorSettings(storyId);
      const chosenId = own.chatModelId === null ? choice.chatModelId : own.chatModelId;
      const model = findChatModel(chosenId ?? "");
      return {
        chatModelId: (model && !model.deletedAt ? model : defaultChatModel)._id,
        maxOutputSettings:
          own.maxOutputPreference === "CREATOR_RECOMMENDED"
            ? choice.maxOutputSettings
            : own.maxOutputSettings,
        ...(own.userNote && { userNote: own.userNote }),
      };
    },
  };
}

export const chatSettingRoutes: Area = ({ world, pictures, services: { gen } }) => {
  const { chatSettings } = world;
  pictures.add("models", drawModelIcon);
  for (const name of ["default-chat-setting", "global-chat-setting"] as const) {
    gen.get(`/v3/chats/${name}`, ({ user }) => chatSettings.read(user.id, name));
    gen.post(`/v3/chats/${name}`, ({ user, body }) => {
      const { userNote, maxOutputSettings, ...change } = body;
      chatSettings.save(user.id, name, {
        ...change,
        ...(userNote && { userNote: readUserNote(world, userNote) }),
        ...(maxOutputSettings && { maxOutputSettings: readMaxOutputSettings(maxOutputSettings) }),
      });
    });
  }
};
