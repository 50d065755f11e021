import type { ContentVisibility } from "./records";

/** Who may see a work, in short. */
export const VisibilityTypeName: Record<ContentVisibility, string> = {
  public: "공개",
  private: "비공개",
  linkonly: "링크공개",
};
