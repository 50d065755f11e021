/** What somebody thinks of one area of the app. */
export type UserVoice = {
  category: "chat" | "character_builder" | "navigation" | "mega_talk" | "safety" | "etc";
  /** Empty when nothing was written. */
  feedback: string;
  /** From 1 to 5. */
  satisfaction: number;
};

export const FEEDBACK_MAX_LENGTH = 5000;
