/*
 * Joins the shared WorkGrid to the character layout and card. The same columns object lays out the
 * grid and sets the image size, so the two agree.
 */
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { WorkGrid } from "./WorkGrid";
import type { WorkListProps } from "./WorkListProps";

export function UserProfileCharacterCardList(props: WorkListProps) {
  const columns = useCharacterGridLayout();
  return (
    <WorkGrid
      {...props}
      columns={columns}
      renderCard={(card) => <CharacterContentCard {...card} imageLength={columns.imageWidth} />}
    />
  );
}
