import type { ContentVisibility } from "@/features/content/records";

/** The labels of who may see a work. */
export const visibilityMap: Record<ContentVisibility, string> = {
  public: "공개",
  private: "비공개",
  linkonly: "링크공개",
};
