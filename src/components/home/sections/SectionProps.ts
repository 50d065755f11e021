import type { HomeSection } from "@/features/home/records";
import type { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";

export type SectionProps = {
  filterName: string;
  /** The genre's place among the chips. */
  filterIndex: number;
  section: HomeSection;
  isVisible: boolean;
  /** The section's number among the page's card sections. */
  setRank?: number;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
  handlers: ReturnType<typeof usePressCharacterInfo>;
};
