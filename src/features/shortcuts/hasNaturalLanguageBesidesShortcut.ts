import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";
import type { ShortcutChip } from "./records";

const WORD = /[\w\u3131-\u318e가-힣]/;

/** Whether the person wrote words of their own beside the chip. */
export function hasNaturalLanguageBesidesShortcut(text: string, chip: ShortcutChip | null): boolean {
  if (!chip?.name || chip.name.length > SHORTCUT_NAME_MAX) return WORD.test(text);
  const end = chip.start + 1 + chip.name.length;
  return WORD.test(`${text.slice(0, chip.start)} ${text.slice(end)}`);
}
