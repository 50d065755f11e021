/*
 * Memoizes the card for lists and ties presses to impressions. `logImpression` registers the
 * impression id under the character's id and `pressCard` looks it up there, so the impression has
 * to be logged before a press can carry its id.
 */
import { memo } from "react";
import { type CharacterCardContext, getCardProperties } from "@/features/cards/characterCards";
import type { Character } from "@/features/content/records";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { CharacterCard } from "./CharacterCard";

/** Lists re-render all cards when new ones are loaded. */
export const ListedCharacterCard = memo(CharacterCard);

export type CharacterCardHandlers = {
  onPressCard: (character: Character, context: CharacterCardContext) => void;
  onPressCreator?: (character: Character, setType?: string) => void;
};

type Options = CharacterCardHandlers & {
  /**
   * Position and impression id differ from card to card and are added when an event happens.
   */
  context: Omit<CharacterCardContext, "position" | "impId">;
  properties: EventProperties;
};

/** Logs card impressions. A press reuses the impression id. */
export function useCharacterCardImpressions({ context, properties, onPressCard, onPressCreator }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  return {
    logImpression(character: Character, index: number, impId: string) {
      // Later entries win: `properties` may override the card's own fields, but not `imp_id` or
      // `service_detail`. The index starts at 0, so the first card gets position 1.
      Analytics.logEvent("imp_single_character_card", {
        ...getCardProperties(character, { ...context, position: index + 1 }),
        ...properties,
        imp_id: impId,
        service_detail: "home",
      });
      addImpression(character._id, impId);
    },
    // `position` already starts at 1 here, unlike the index above, so nothing is added.
    pressCard: (character: Character, position: number) =>
      onPressCard(character, { ...context, position, impId: getImpId(character._id) }),
    pressCreator: (character: Character) => onPressCreator?.(character, context.setType),
  };
}
