import { memo } from "react";
import { CharacterCard, type CharacterCardProps } from "@/components/story/cards/CharacterCard";

export type ListedCardProps = Omit<CharacterCardProps, "impId" | "ref"> & {
  getImpId: (storyId: string) => string | undefined;
};

/** Memoised, as a list that scrolls hands all its cards over again with each few that join. */
export const ListedCard = memo(function ListedCard({ getImpId, ...card }: ListedCardProps) {
  return <CharacterCard {...card} impId={getImpId(card.character._id)} />;
});
