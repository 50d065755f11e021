/*
 * Prepares story cards for use in lists and ties their presses to logged impressions.
 * `logImpression` sends the event and stores its id under the story's `_id`; `pressCard` looks
 * that id up and adds it to the context for the caller's handler.
 */
import { memo } from "react";
import { type CardContext, getCardProperties, logCard } from "@/features/cards/cardEvents";
import type { Story } from "@/features/content/records";
import type { EventProperties } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { CharacterCard } from "./CharacterCard";

/** Lists re-render all cards when new ones are loaded. */
export const ListedCard = memo(CharacterCard);

export type CardHandlers = {
  onPressCard?: (story: Story, context: CardContext) => void;
  onPressCreator?: (story: Story, setType?: string) => void;
};

/**
 * `index` and `impId` differ from card to card, so they are left out here and added for each
 * event.
 */
type Options = CardHandlers & {
  context: Omit<CardContext, "index" | "impId">;
  properties: EventProperties;
};

/** Logs card impressions. A press reuses the impression id. */
export function useCardImpressions({ context, properties, onPressCard, onPressCreator }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  return {
    logImpression(story: Story, index: number, impId: string) {
      // `properties` is spread last, so its values win where keys coincide.
      logCard("imp_character_card", {
        ...getCardProperties(story, { ...context, index }),
        imp_id: impId,
        ...properties,
      });
      addImpression(story._id, impId);
    },
    // The impression has to be logged before the press for its id to be found.
    pressCard: (story: Story, index: number) =>
      onPressCard?.(story, { ...context, index, impId: getImpId(story._id) }),
    pressCreator: (story: Story) => onPressCreator?.(story, context.setType),
  };
}

/** Whether covers are animated. */
export const useGifImage = (): boolean => useVariant(UNLEASH_TOGGLE_KEY.USE_GIF).feature_enabled ?? false;
