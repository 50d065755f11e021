import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import type { Message } from "../../talk/Message";
import type { StoredPartyMessage } from "./createParties";

export const isTold = ({ phase, role, error }: StoredPartyMessage) =>
  phase === "playing" && role !== "system" && !error;
export const isAnswer = ({ role }: StoredPartyMessage) => role === "assistant";

/** What the story has heard and told, and what was written since. What comes between two answers is one turn. */
export function readTold(messages: StoredPartyMessage[]) {
  const turns: Message[] = [];
  for (const message of messages) {
    const content = replaceShortcutTokens(message.content, () => "");
    const last = turns.at(-1);
    if (!isAnswer(message) && last?.role === "user") last.content += `\n${content}`;
    else turns.push({ role: isAnswer(message) ? "assistant" : "user", content });
  }
  const newest = turns.at(-1);
  return newest?.role === "user"
    ? { history: turns.slice(0, -1), message: newest.content }
    : { history: turns, message: "" };
}
