import { memo } from "react";
import { type CharacterCardPlace, getCardProperties } from "@/features/characterDetail/usePressCharacterInfo";
import type { Character } from "@/features/content/records";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { CharacterCard } from "./CharacterCard";

/** Memoised, as a list that scrolls hands all its cards over again with each few that join. */
export const ListedCharacterCard = memo(CharacterCard);

export type CharacterCardHandlers = {
  onPressCard: (character: Character, place: CharacterCardPlace) => void;
  onPressCreator?: (character: Character, setType?: string) => void;
};

type Options = CharacterCardHandlers & {
  /** What the list tells of itself with each card. */
  place: Omit<CharacterCardPlace, "position" | "impId">;
  properties: EventProperties;
};

/** Logs the characters that were seen. A press on one of them carries the same impression. */
export function useCharacterCardImpressions({ place, properties, onPressCard, onPressCreator }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  return {
    noteSeen(character: Character, index: number, impId: string) {
      Analytics.logEvent("imp_single_character_card", {
        ...getCardProperties(character, { ...place, position: index + 1 }),
        ...properties,
        imp_id: impId,
        service_detail: "home",
      });
      addImpression(character._id, impId);
    },
    pressCard: (character: Character, position: number) =>
      onPressCard(character, { ...place, position, impId: getImpId(character._id) }),
    pressCreator: (character: Character) => onPressCreator?.(character, place.setType),
  };
}
