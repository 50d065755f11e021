/*
 * Shows a game's description in a bordered box under a heading. The heading role lets screen
 * readers announce the title as one, and the text keeps the screen's common side padding.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { ARPGGameInfo } from "@/features/arpg/records/game";

export const GameDescription = ({ game }: { game: ARPGGameInfo }) => (
  <VStack gap={12} ph={SCREEN_PADDING_HORIZONTAL}>
    <Typo size="sm" weight="semibold" role="heading">
      게임 설명
    </Typo>
    <VStack p={16} borderRadius={12} borderColor="border">
      <Typo size="sm" leading="paragraph" fontColor="lineGray1">
        {game.description}
      </Typo>
    </VStack>
  </VStack>
);
