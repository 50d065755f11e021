/**
 * Holds one turn: the reader's as user, the answer as assistant.
 */
export type Message = {
  role: "user" | "assistant";
  content: string;
};
