import type { Story } from "@/features/content/records";

type Marks = { fanfic?: Pick<Story["fanfic"], "isFanfic">; original?: Pick<Story["original"], "isOriginal"> };

/** How events class a story, which they call a character. */
export function deriveCharacterType({ fanfic, original }: Marks) {
  if (fanfic?.isFanfic) return "original_fanfic";
  return original?.isOriginal ? "original" : "general";
}
