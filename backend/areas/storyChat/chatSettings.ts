/*
 * Keeps each user's chat settings in memory and turns them into the starting values of a new room.
 * Reading lays the saved changes over the defaults, and saving merges a change into what reading
 * returns, so settings missing from a change survive. The routes offer reading and saving for both
 * kinds of settings.
 */
import type { ChatDefaultSetting, ChatGlobalSetting } from "@/features/chat/records";
import type { Area } from "../../core/createService";
import { defaultChatModel, findChatModel } from "../../seed/chatModels";
import { getCreatorSettings, readMaxOutputSettings } from "../chats/chatModels";
import { readUserNote } from "../chats/userNotes";
import type { ChatRoom } from "./createChats";

type Settings = { "default-chat-setting": ChatDefaultSetting; "global-chat-setting": ChatGlobalSetting };

const DEFAULT_SETTINGS: Settings = {
  "default-chat-setting": {
    chatModelId: defaultChatModel._id,
    maxOutputPreference: "CREATOR_RECOMMENDED",
    maxOutputSettings: [],
  },
  "global-chat-setting": {},
};

/** Settings for new rooms and for all rooms, by user. */
export function createChatSettings() {
  // Keyed by user id and setting name together, so the two kinds of one user never overwrite each
  // other.
  const saved = new Map<string, object>();
  const read = <Name extends keyof Settings>(userId: string, name: Name): Settings[Name] => ({
    ...DEFAULT_SETTINGS[name],
    ...saved.get(`${userId} ${name}`),
  });
  return {
    read,
    save(userId: string, name: keyof Settings, change: object) {
      saved.set(`${userId} ${name}`, { ...read(userId, name), ...change });
    },
    /** Settings for a new room of a story. */
    getForNewRoom(
      userId: string,
      storyId: string,
    ): Pick<ChatRoom, "chatModelId" | "maxOutputSettings"> & Partial<Pick<ChatRoom, "userNote">> {
      const settings = read(userId, "default-chat-setting");
      const recommended = getCreatorSettings(storyId);
      // Null stands for the creator's choice of model. A user who has saved nothing has the
      // default model's id here instead, so the recommendation is not used.
      const chatModelId = settings.chatModelId === null ? recommended.chatModelId : settings.chatModelId;
      const model = findChatModel(chatModelId ?? "");
      // A model that is unknown or deleted by now gives way to the default one, as a saved choice
      // can outlive its model.
      return {
        chatModelId: (model && !model.deletedAt ? model : defaultChatModel)._id,
        maxOutputSettings:
          settings.maxOutputPreference === "CREATOR_RECOMMENDED"
            ? recommended.maxOutputSettings
            : settings.maxOutputSettings,
        ...(settings.userNote && { userNote: settings.userNote }),
      };
    },
  };
}

export const chatSettingRoutes: Area = ({ world, services: { gen } }) => {
  const { chatSettings } = world;
  for (const name of ["default-chat-setting", "global-chat-setting"] as const) {
    gen.get(`/v3/chats/${name}`, ({ user }) => chatSettings.read(user.id, name));
    gen.post(`/v3/chats/${name}`, ({ user, body }) => {
      // Notes and output settings pass through their readers before being saved. When absent they
      // are left out of the change, so the earlier values stay.
      const { userNote, maxOutputSettings, ...change } = body;
      chatSettings.save(user.id, name, {
        ...change,
        ...(userNote && { userNote: readUserNote(world, userNote) }),
        ...(maxOutputSettings && { maxOutputSettings: readMaxOutputSettings(maxOutputSettings) }),
      });
    });
  }
};
