/*
 * Shows the details of one ranked character in a sheet: the framed picture, name, level, origin
 * line and three figures. Its data comes from the pressed entry through props, so it opens without
 * a request of its own, and its button hides the sheet.
 */
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { ARPGKinLine } from "@/components/arpg/ARPGKinLine";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { ARPGRankingEntry } from "@/features/arpg/records/game";
import { formatStatWithSuffix } from "@/lib/formatNumber";
import { RankFrame } from "./RankFrame";

/**
 * The rank isn't part of the detail, so it is passed separately. It is used only for the frame
 * around the picture.
 */
type Props = { rankingDetail: ARPGRankingEntry["detail"]; rank: number };

/**
 * The value may be a number or a finished text, because the stat total arrives already formatted.
 * Equal flex keeps the three columns the same width.
 */
const Figure = ({ label, value }: { label: string; value: number | string }) => (
  <VStack flex={1} alignItems="center" gap={8}>
    <Typo leading="none" weight="semibold">
      {value}
    </Typo>
    <Typo size="xs" leading="none" fontColor="lineGray1">
      {label}
    </Typo>
  </VStack>
);
/**
 * A divider between two figures. It has no height of its own and relies on the row to stretch it.
 */
const Line = () => <VStack width={1} bgColor="border" />;

export function ARPGRankingDetailBottomSheet({ rankingDetail, rank }: Props) {
  // Has to run where the sheet hook works, just like the show call that opened this component.
  const { hide } = useCustomScreenTrueSheet();
  const { brood, classCategory, characterCardName, level, turnCount, totalStat, returnByDeathCount } =
    rankingDetail;
  return (
    <VStack
      alignItems="center"
      gap={16}
      ph={20}
      pt={BOTTOM_SHEET_PADDING_TOP}
      pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}
    >
      <VStack mt={10}>
        <RankFrame thumbnail={brood.thumbnail} rank={rank} size="sheet" />
      </VStack>
      <HStack alignItems="center" gap={6}>
        <Typo size="lg" leading="none" weight="semibold">
          {characterCardName}
        </Typo>
        <ARPGBadge labelSize="sm" label={`Lv. ${level}`} />
      </HStack>
      <ARPGKinLine brood={brood} classCategory={classCategory} />
      <HStack alignSelf="stretch" pv={16} borderRadius={12} bgColor="accent">
        <Figure label="턴 수" value={turnCount} />
        <Line />
        <Figure label="능력치 총합" value={formatStatWithSuffix(totalStat)} />
        <Line />
        <Figure label="회귀 수" value={returnByDeathCount} />
      </HStack>
      <Button fullWidth label="확인" onPress={() => void hide()} />
    </VStack>
  );
}
