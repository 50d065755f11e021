import { memo } from "react";
import { CharacterCard } from "./CharacterCard";

/** Memoised, as a list that scrolls hands all its cards over again with each few that join. */
export const ListedCharacterCard = memo(CharacterCard);
