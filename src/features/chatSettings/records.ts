import type { MaxOutputSetting } from "@/features/storyChat/records";

/** What new story chats start from. */
export type ChatDefaultSetting = {
  /** Missing counts as "USER_CUSTOM". */
  maxOutputPreference?: "CREATOR_RECOMMENDED" | "USER_CUSTOM";
  maxOutputSettings: MaxOutputSetting[];
};

/** The person's settings for all rooms. */
export type ChatGlobalSetting = {
  /** Pulling a chat up lets it go on; on when missing. */
  isPullToGenerateEnabled?: boolean;
};
