export type Message = {
  role: "user" | "assistant";
  content: string;
  /** It answers somebody who needs company. */
  isHelp?: boolean;
};
