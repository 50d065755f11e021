import type { ChatDefaultSetting, ChatGlobalSetting, MaxOutputSetting } from "@/features/chat/records";
import type { StoredStory } from "../content/catalogue";

type Settings = { "default-chat-setting": ChatDefaultSetting; "global-chat-setting": ChatGlobalSetting };

const FIRST: Settings = {
  "default-chat-setting": { maxOutputPreference: "CREATOR_RECOMMENDED", maxOutputSettings: [] },
  "global-chat-setting": {},
};

/** Some authors want their story told at length. */
const getRecommended = ({ _id }: StoredStory): MaxOutputSetting[] =>
  _id.length % 7 === 0 ? [{ chatModelId: "river", maxOutputMultiplier: "1.5x" }] : [];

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
    /** How long the answers of a new room are. */
    getMaxOutput(userId: string, story: StoredStory): MaxOutputSetting[] {
      const { maxOutputPreference, maxOutputSettings } = read(userId, "default-chat-setting");
      return maxOutputPreference === "CREATOR_RECOMMENDED" ? getRecommended(story) : maxOutputSettings;
    },
  };
}
