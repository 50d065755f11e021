import { memo } from "react";
import { CharacterCard } from "@/components/story/cards/CharacterCard";

/** Memoised, as a list that scrolls hands all its cards over again with each few that join. */
export const ListedCard = memo(CharacterCard);
