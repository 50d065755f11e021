import type { AnyHomeSection } from "@/features/home/records";

/** Sections that show cards of characters; events number them. */
export const isCharacterCardSection = ({ layout, type }: AnyHomeSection) =>
  layout === "Carousel" && type === "CharacterCarousel";
