import { cutString } from "@/lib/text";
import { joinParticle } from "../../answers/korean";
import { collectMemories } from "../../answers/memory";
import type { CharacterRoom } from "./createCharacterChats";

/** Before, the character still has every word in mind. */
const FIRST_MEMORY = 12;
const MOST_LINES = 6;

/** What of a long talk the character keeps in mind, as markdown. */
export function summarise({ workName, messages }: CharacterRoom, reader?: string): string | undefined {
  if (messages.length < FIRST_MEMORY) return undefined;
  const mine = messages.filter(({ role }) => role === "user").map(({ content }) => content);
  const { name = reader, old } = collectMemories(mine, "", (text) => /선물|가져왔|줄게/.test(text));
  const lines = [...new Set(mine.slice(0, -3))].filter((text) => text.length > 6);
  return [
    `### ${joinParticle(workName, "이/가")} 기억하는 것`,
    ...(name ? [`- 이름은 **${name}**`] : []),
    ...(old ? [`- ${joinParticle(old, "을/를")} 건네준 적이 있다`] : []),
    "",
    "### 함께 나눈 이야기",
    ...lines.slice(-MOST_LINES).map((text) => `- “${cutString(text, 40)}”`),
  ].join("\n");
}
