/** Feedback on one area of the app. */
export type UserVoice = {
  category: "chat" | "character_builder" | "navigation" | "mega_talk" | "safety" | "etc";
  /** May be empty. */
  feedback: string;
  /** 1 to 5. */
  satisfaction: number;
};

export const FEEDBACK_MAX_LENGTH = 5000;
