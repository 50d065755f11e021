import type { HomeSection } from "./records";

/** Sections that show story cards; events number them. */
export const isCharacterCardSection = ({ layout, type }: HomeSection) =>
  layout === "Carousel" && (type === "CharacterCarousel" || type === "CharacterRanking");
