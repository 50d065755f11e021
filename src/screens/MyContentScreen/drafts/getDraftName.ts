import type { CharacterDraft, TempStory } from "@/features/myContent/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";

export type DraftListEntry =
  | { type: typeof CONTENT_CATEGORY.STORY; content: TempStory }
  | { type: typeof CONTENT_CATEGORY.CHARACTER; content: CharacterDraft };

/** A draft without a name is called what it is, also where its name has to be typed. */
export const getDraftName = ({ name }: { name?: string }, type: ContentCategory): string =>
  name || (type === CONTENT_CATEGORY.CHARACTER ? "빈 캐릭터" : "빈 스토리");
