import type { CharacterCardProps } from "@/components/story/cards/CharacterCard";
import type { Story } from "@/features/content/records";
import { type CardPlace, getCardProperties } from "@/features/storyDetail/press/getCardProperties";
import { logCard } from "@/features/storyDetail/press/logCard";
import type { EventProperties } from "@/services/analytics/constants";
import { useImpressionTracker } from "@/services/analytics/useImpressionTracker";

/** What a list of cards calls when one is pressed: what the card knows, and then what the list does. */
export type PressCard = (
  ...args: [
    ...Parameters<NonNullable<CharacterCardProps["onPressCard"]>>,
    setRank?: number,
    recoId?: string,
    modelName?: string,
  ]
) => void;

type Options = {
  /** What the list tells of itself with each card. */
  place: Omit<CardPlace, "index">;
  properties: EventProperties;
  onPressCard?: PressCard;
};

/** Logs the cards that were seen. A press on one of them carries the same impression. */
export function useCardImpressions({ place, properties, onPressCard }: Options) {
  const { addImpression, getImpId } = useImpressionTracker();
  return {
    getImpId,
    noteSeen(story: Story, index: number, impId: string) {
      logCard("imp_character_card", {
        ...getCardProperties(story, { ...place, index }),
        imp_id: impId,
        ...properties,
      });
      addImpression(story._id, impId);
    },
    // The card may have been drawn before it was seen.
    pressCard: ((story, index, setType, setName, setTags, impId) =>
      onPressCard?.(
        story,
        index,
        setType,
        setName,
        setTags,
        getImpId(story._id) ?? impId,
        place.currentFilter,
        place.setRank,
        place.recoId,
        place.modelName,
      )) satisfies CharacterCardProps["onPressCard"],
  };
}
