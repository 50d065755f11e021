import type { TempStory } from "@/features/myContent/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";

export type DraftListEntry = {
  type: ContentCategory;
  /** The story or character that it becomes. */
  workId: string;
  content: TempStory;
  /** Its words wait on the device until the builder is opened again. */
  isUnsaved?: boolean;
};

/** A draft without a name is called what it is, also where its name has to be typed. */
export const getDraftName = ({ name }: { name?: string }, type: ContentCategory): string =>
  name || (type === CONTENT_CATEGORY.CHARACTER ? "빈 캐릭터" : "빈 스토리");
