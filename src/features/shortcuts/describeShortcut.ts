import { hasNaturalLanguageBesidesShortcut } from "./hasNaturalLanguageBesidesShortcut";
import type { ShortcutChip, ShortcutUsage } from "./records";

/** How the text about to be sent uses its shortcut, if it has one. */
export function describeShortcut(text: string, chip: ShortcutChip | null): ShortcutUsage | undefined {
  if (!chip?.sourceType || !chip.inputMethod || chip.isPinned === undefined) return undefined;
  const { _id, name, sourceType, inputMethod, isPinned } = chip;
  const hasNaturalLanguage = hasNaturalLanguageBesidesShortcut(text, chip);
  return { id: _id, name, sourceType, inputMethod, isPinned, hasNaturalLanguage };
}
