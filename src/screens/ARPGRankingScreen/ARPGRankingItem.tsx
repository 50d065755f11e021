/*
 * Draws one entry of a ranking as a pressable row, with the rank, the framed picture, the name,
 * one figure and the change of rank. The row compares the entry's card with the player's card to
 * choose its look, and a press hands the entry's detail and rank to the caller. The framed picture
 * is exported apart from the row because it also comes in a larger size for a sheet.
 */
import TrendingDown from "lucide-react-native/icons/trending-down";
import TrendingUp from "lucide-react-native/icons/trending-up";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Diamond, GradientView } from "@/components/arpg/frames/gradients";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { ARPG_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import type { ARPGRankingEntry, ARPGRankingType } from "@/features/arpg/records/game";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { CachedImage } from "@/platform/CachedImage";

/** Frames of the first three ranks. */
const RANK_FRAME_IMAGE_URL: { [rank: number]: string | undefined } = {
  1: getARPGPictureUrl("/tavio/arpg/app/RankFrame1.webp"),
  2: getARPGPictureUrl("/tavio/arpg/app/RankFrame2.webp"),
  3: getARPGPictureUrl("/tavio/arpg/app/RankFrame3.webp"),
};

const rankFrameStyles = StyleSheet.create({ frame: { position: "absolute" } });
/**
 * The negative offsets let a frame reach past the picture on its sides. In a row, 57 wide from -5
 * ends at 52, which is 4 past the 48 picture, and 60 high from -6 ends at 54, which is 6 past it.
 * If a picture size changes, its frame numbers have to change with it.
 */
const SIZES = {
  row: { picture: 48, frame: { width: 57, height: 60, left: -5, top: -6 }, thirdWidth: 52 },
  sheet: { picture: 80, frame: { width: 95, height: 100, left: -6, top: -10 }, thirdWidth: 88 },
};

/**
 * The size is a key of SIZES, so a new entry there becomes a valid size without a change here.
 */
type RankFrameProps = { thumbnail: string; rank: number; size: keyof typeof SIZES };

/** Round picture of a character. The first three ranks have a frame. */
export function RankFrame({ thumbnail, rank, size }: RankFrameProps) {
  const { picture, frame, thirdWidth } = SIZES[size];
  // Undefined for any rank but 1, 2 and 3, and the picture is then drawn without a frame.
  const uri = RANK_FRAME_IMAGE_URL[rank];
  return (
    <VStack>
      <Image uri={thumbnail} width={picture} height={picture} borderRadius={picture / 2} />
      {uri && (
        <CachedImage
          uri={uri}
          resizeMode="contain"
          style={[rankFrameStyles.frame, frame, rank === 3 && { width: thirdWidth }]}
        />
      )}
    </VStack>
  );
}

/**
 * Shows how many places an entry moved since its previous rank. It renders nothing when there is
 * no previous rank or when the rank is unchanged.
 */
function RankChange({ rank, previousRank }: { rank: number; previousRank?: number | null }) {
  // The loose comparison catches both null and undefined.
  if (previousRank == null || previousRank === rank) return null;
  // A smaller number is a better rank: from 8 to 5 is a rise of 3 in green, and from 5 to 8 is a
  // fall of 3 in the brand colour.
  const hasRisen = rank < previousRank;
  const difference = Math.abs(previousRank - rank);
  return (
    <HStack
      alignItems="center"
      gap={2}
      accessibilityLabel={`${difference}계단 ${hasRisen ? "상승" : "하락"}`}
    >
      <ThemedIcon width={16} color={hasRisen ? "green" : "brand"}>
        {hasRisen ? <TrendingUp /> : <TrendingDown />}
      </ThemedIcon>
      <Typo size="xs" leading="none" weight="medium" fontColor={hasRisen ? "green" : "brand"}>
        {difference}
      </Typo>
    </HStack>
  );
}

type ARPGRankingItemProps = {
  ranking: ARPGRankingEntry;
  myCharacterCardId: string;
  type: ARPGRankingType;
  onPressRankingDetail: (detail: ARPGRankingEntry["detail"], rank: number) => void;
};

/**
 * From this rank on the row shows "10K+": 9,999 is still written out and 10,000 is not. The
 * accessibility label keeps the exact rank.
 */
const MAX_SHOWN_RANK = 10_000;
const OWN_BORDER = "rgba(255, 68, 50, 0.45)";
const rankingItemStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12, paddingHorizontal: 12 },
  own: { borderWidth: 1, borderColor: OWN_BORDER },
  diamond: { position: "absolute", left: "50%", marginLeft: -2 },
  rank: { minWidth: 36, textAlign: "center" },
});

/**
 * The player's own row. Its two diamonds are positioned absolutely, so they take no place among
 * the row's children, and they sit 2.5 outside the top and bottom edges near the middle.
 */
const OwnRow = ({ children }: { children: ReactNode }) => (
  <GradientView
    colors={ARPG_GRADIENT_COLORS.RED.OUTER}
    style={[rankingItemStyles.row, rankingItemStyles.own]}
  >
    <Diamond color={ARPG_COLOR.RED} style={[rankingItemStyles.diamond, { top: -2.5 }]} />
    <Diamond color={ARPG_COLOR.RED} style={[rankingItemStyles.diamond, { bottom: -2.5 }]} />
    {children}
  </GradientView>
);
const OtherRow = ({ children }: { children: ReactNode }) => (
  <VStack bgColor="accent" borderRadius={16} style={rankingItemStyles.row}>
    {children}
  </VStack>
);

/**
 * The type decides only which figure is shown, turns or the stat total. The rank comes from the
 * entry as it is and isn't computed from that figure.
 */
export function ARPGRankingItem({
  ranking,
  myCharacterCardId,
  type,
  onPressRankingDetail,
}: ARPGRankingItemProps) {
  const { rank, previousRank, detail } = ranking;
  const isOwn = detail.characterCardId === myCharacterCardId;
  // Both row components are defined at module level, so their identity stays the same between
  // renders. If they were created in here, React would remount the row's content on each render.
  const Row = isOwn ? OwnRow : OtherRow;
  // A turn count of 1234 becomes the number with commas plus the counter "회", while a stat total
  // has no unit. The same text goes into the accessibility label.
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
        <Typo size="sm" leading="none" weight="semibold" style={rankingItemStyles.rank}>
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
