/*
 * Announces in a red card that the character goes back to the start, with one stat row showing a
 * gain of one point.
 */
import { ARPGGradientCard } from "@/components/arpg/frames/ARPGGradientCard";
import { getGradients } from "@/components/arpg/frames/getGradients";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGStatKey } from "@/features/arpg/records/history";
import { ARPG_STAT_NAMES } from "@/lib/arpg";
import { ARPGStatUpdateItem } from "./ARPGStatUpdateItem";
import { ReturnByDeathTopDecoration } from "./ReturnByDeathTopDecoration";

/** The character has returned to level 1 with one more stat point. */
export const ARPGReturnByDeathUpdateCard = ({
  statType,
  stat = 0,
}: {
  /**
   * Looked up for its display name; undefined passes through and leaves the name blank.
   */
  statType?: ARPGStatKey;
  /**
   * Holds the value after the gain. 3 shows 3 - 1 = 2 before and 3 after, while 0 or an omitted
   * stat shows 0 on both sides.
   */
  stat?: number;
}) => (
  <ARPGGradientCard
    color="RED"
    {...getGradients("RED")}
    TopDecorationSvg={<ReturnByDeathTopDecoration />}
    title="캐릭터 회귀"
    BottomElement={
      <VStack gap={12}>
        <Typo weight="medium" textAlign="center">
          캐릭터가 시간을 거슬러 처음으로 돌아갑니다.
        </Typo>
        <ARPGStatUpdateItem
          statName={statType && ARPG_STAT_NAMES[statType]}
          beforeValue={stat && stat - 1}
          afterValue={stat}
          type="red"
        />
      </VStack>
    }
  />
);
