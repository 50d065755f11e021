/*
 * Draws one ranking entry as a pressable row and marks the one that belongs to the player. The
 * entry supplies the rank, the previous rank and the detail, and the ranking type selects which
 * number of the detail is shown. A press returns the detail and rank to the caller, which decides
 * what to open.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Diamond } from "@/components/arpg/frames/Diamond";
import { GradientView } from "@/components/arpg/frames/GradientView";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import type { ARPGRankingEntry, ARPGRankingType } from "@/features/arpg/records/game";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { RankChange } from "./RankChange";
import { RankFrame } from "./RankFrame";

/**
 * The player's card id is compared with the entry's card id, so both must be of the same kind.
 */
type Props = {
  ranking: ARPGRankingEntry;
  myCharacterCardId: string;
  type: ARPGRankingType;
  onPressRankingDetail: (detail: ARPGRankingEntry["detail"], rank: number) => void;
};

/**
 * The limit itself is already shortened: 10,000 gives "10K+", and 9,999 is shown as a number.
 */
const MAX_SHOWN_RANK = 10_000;
const OWN_BORDER = "rgba(255, 68, 50, 0.45)";
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12, paddingHorizontal: 12 },
  own: { borderWidth: 1, borderColor: OWN_BORDER },
  diamond: { position: "absolute", left: "50%", marginLeft: -2 },
  rank: { minWidth: 36, textAlign: "center" },
});

/**
 * The diamonds are placed absolutely, half outside the border, and so don't shift the row's
 * content. The row style is shared with the other variant, which keeps their content aligned in
 * the same way.
 */
const OwnRow = ({ children }: { children: ReactNode }) => (
  <GradientView colors={ARPG_GRADIENT_COLORS.RED.OUTER} style={[styles.row, styles.own]}>
    <Diamond color={ARPG_COLOR.RED} style={[styles.diamond, { top: -2.5 }]} />
    <Diamond color={ARPG_COLOR.RED} style={[styles.diamond, { bottom: -2.5 }]} />
    {children}
  </GradientView>
);
const OtherRow = ({ children }: { children: ReactNode }) => (
  <VStack bgColor="accent" borderRadius={16} style={styles.row}>
    {children}
  </VStack>
);

export function ARPGRankingItem({ ranking, myCharacterCardId, type, onPressRankingDetail }: Props) {
  const { rank, previousRank, detail } = ranking;
  const isOwn = detail.characterCardId === myCharacterCardId;
  // Chooses between two components from module level. Creating one here would give it a new
  // identity on each render and remount the row.
  const Row = isOwn ? OwnRow : OtherRow;
  // Built once for both the visible text and the accessibility label, so the two can't differ.
  // Only turns carry the counter "회".
  const figure =
    type === "turn"
      ? `${formatNumberWithCommas(detail.turnCount)}회`
      : formatNumberWithCommas(detail.totalStat);
  return (
    <VStack.Pressable
      role="button"
      accessibilityLabel={`${rank}위, ${detail.characterCardName}, ${figure}${isOwn ? ", 내 순위" : ""}`}
      onPress={() => onPressRankingDetail(detail, rank)}
    >
      <Row>
        <Typo size="sm" leading="none" weight="semibold" style={styles.rank}>
          {rank >= MAX_SHOWN_RANK ? "10K+" : rank}
        </Typo>
        <RankFrame thumbnail={detail.brood.thumbnail} rank={rank} size="row" />
        <VStack flex={1} gap={4}>
          <Typo leading="none" weight="medium" numberOfLines={1}>
            {detail.characterCardName}
          </Typo>
          <HStack>
            <Typo size="xs" fontColor="lineGray1">
              {figure}
              {isOwn && "• 내 순위"}
            </Typo>
          </HStack>
        </VStack>
        <RankChange rank={rank} previousRank={previousRank} />
      </Row>
    </VStack.Pressable>
  );
}
