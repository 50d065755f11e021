import type { InputContent } from "@/features/chat/roomInput";
import type { ShortcutChip } from "@/features/shortcuts/records";
import { parseShortcutTokens } from "@/lib/shortcutTokens";

/** A sent message as it stood in the input: its shortcut is a chip again, written as "/name". */
export function readContentForInput(content: string): InputContent {
  let text = "";
  let chip: ShortcutChip | null = null;
  for (const part of parseShortcutTokens(content)) {
    if (part.type === "text") text += part.value;
    else if (chip) text += `(shortcut:${part.id}:${part.name})`;
    else {
      chip = { _id: part.id, name: part.name, start: text.length };
      text += `/${part.name}`;
    }
  }
  return { text, chip };
}
