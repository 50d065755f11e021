/*
 * Stacks the character's summary above its detail rows and passes the callbacks through unchanged.
 * Missing updatedTypes become an empty list here, because ARPGCharacterDetail calls includes on
 * them without a check.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import { ARPGCharacterDetail } from "./ARPGCharacterDetail";
import { ARPGCharacterSummary } from "./ARPGCharacterSummary";
import type { ARPGDetailType } from "./details";

type Props = {
  characterCard: ARPGCharacterCard;
  onPressCharacterDetail: (type: ARPGDetailType) => void;
  onPressEditCharacterImage: () => void;
};

export const ARPGCharacterSheetHeader = ({
  characterCard,
  onPressCharacterDetail,
  onPressEditCharacterImage,
}: Props) => (
  <VStack>
    <ARPGCharacterSummary
      characterCard={characterCard}
      onPressEditCharacterImage={onPressEditCharacterImage}
    />
    <ARPGCharacterDetail
      updatedTypes={characterCard.updatedTypes ?? []}
      onPressCharacterDetail={onPressCharacterDetail}
    />
  </VStack>
);
