/*
 * Lists a character's stats as tiles in two columns and, for a newly created character, adds a
 * tile that redistributes them at random. The tiles come from the stats query, while the count
 * that decides whether the next redistribution is free is passed in by the parent. A press first
 * checks the balance. It then either runs the mutation or opens the shop. While the mutation is
 * pending, the tile is dimmed and can't be pressed again.
 */
import { StyleSheet } from "react-native";
import { GradientView } from "@/components/arpg/frames/gradients";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Tooltip } from "@/components/common/menus/Tooltip";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { usePatchARPGStatsRedistribute } from "@/features/arpg/mutations";
import { ARPGStatsIconMap } from "@/features/arpg/pictures";
import { useGetARPGCharacterCardStats } from "@/features/arpg/queries";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { useCanPay } from "@/features/wallet/balance";
import { useIapStore } from "@/features/wallet/shop";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { getPriceLabel } from "@/lib/prices";
import { Analytics } from "@/services/analytics/Analytics";
import { SheetPage } from "./SheetPage";

/**
 * Length of the highlight on the button's top edge, also used to centre it. On a tile 169 wide,
 * left is (169 - 80) / 2 = 44.5.
 */
const WIDTH = 80;
const CLEAR = "rgba(255, 255, 255, 0)";
const topLinearGradientStyles = StyleSheet.create({
  line: { position: "absolute", top: 0, width: WIDTH, height: 2, opacity: 0.2 },
});

/**
 * Needs the tile width as a number because the position is calculated and not left to the layout.
 */
const TopLinearGradient = ({ itemWidth }: { itemWidth: number }) => (
  <GradientView
    colors={[CLEAR, "#FFFFFF", CLEAR]}
    locations={[0, 0.492063, 1]}
    style={[topLinearGradientStyles.line, { left: (itemWidth - WIDTH) / 2 }]}
  />
);

type RandomReDistributeButtonProps = {
  /**
   * Left undefined when the count isn't known, which is not the same as 0.
   */
  redistributeStatsCount?: number;
  itemWidth: number;
  isPending: boolean;
  onPressRedistributeStats: () => void;
};

/**
 * Colours of the lighter half. Together with the stops 0, 0.5, 0.5 and 1 they brighten up to the
 * middle and then change abruptly to the flat secondary colour, which draws a hard diagonal edge.
 */
const SHINE_COLORS = ["rgba(255, 255, 255, 0.07)", "rgba(255, 255, 255, 0.17)"];
const randomReDistributeButtonStyles = StyleSheet.create({
  tip: { position: "absolute", top: -28, right: 0, zIndex: 1 },
  button: { flex: 1, justifyContent: "center", gap: 8, padding: 12 },
  background: { ...StyleSheet.absoluteFill, borderRadius: 11 },
});

/**
 * Sits 28 above the tile without taking up space in the layout, so the tile keeps its place when
 * the tip disappears.
 */
const FreeTip = () => (
  <Tooltip
    color="lineGray2"
    position="bottom-right"
    showCloseButton={false}
    radius={999}
    pv={6}
    containerStyle={randomReDistributeButtonStyles.tip}
  >
    <PebbitIcon width={14} height={14} />
    <Typo size="xs" leading="none" fontColor="whiteAllMode">
      능력치 재분배
    </Typo>
    <Typo size="xs" leading="none" fontColor="yellow">
      1회 무료!
    </Typo>
  </Tooltip>
);

/** Redistributes a new character's stats; the first time is free. */
function RandomReDistributeButton({
  redistributeStatsCount,
  itemWidth,
  isPending,
  onPressRedistributeStats,
}: RandomReDistributeButtonProps) {
  const { colors } = useColors();
  const canPay = useCanPay();
  // Strictly 0, so an unknown count shows the regular price instead of promising a free turn.
  const isFree = redistributeStatsCount === 0;
  // The same value feeds the label, the accessibility text and the balance check, so the player
  // sees the price that is checked.
  const cost = isFree ? 0 : ARPG_PEBBIT_COST.STAT_RANDOM_REDISTRIBUTION;

  // Too small a balance opens the shop sheet and leaves the stats alone. The player has to press
  // again after buying.
  const press = () => (canPay(cost) ? onPressRedistributeStats() : useIapStore.getState().showIapSheet());

  return (
    <VStack width={itemWidth} zIndex={1}>
      {isFree && <FreeTip />}
      <VStack.Pressable
        role="button"
        accessibilityLabel={getPriceLabel("랜덤 재분배", cost)}
        aria-disabled={isPending}
        disabled={isPending}
        flex={1}
        minHeight={72}
        borderRadius={12}
        borderColor="border"
        opacity={isPending ? 0.5 : 1}
        onPress={press}
      >
        <LinearGradient
          colors={[...SHINE_COLORS, colors.secondary, colors.secondary]}
          locations={[0, 0.5, 0.5, 1]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={randomReDistributeButtonStyles.background}
        />
        <TopLinearGradient itemWidth={itemWidth} />
        <VStack style={randomReDistributeButtonStyles.button}>
          <Typo size="sm" leading="none" weight="semibold" textAlign="center">
            랜덤 재분배
          </Typo>
          <HStack
            alignItems="center"
            justifyContent="space-between"
            ph={8}
            pv={4}
            borderRadius={6}
            bgColor="popover"
          >
            <PebbitIcon width={16} height={16} />
            <Typo size="sm" leading="none" weight="semibold">
              {cost}
            </Typo>
          </HStack>
        </VStack>
      </VStack.Pressable>
    </VStack>
  );
}

type ARPGCharacterStatsListProps = ARPGCardParams & {
  mode: "create" | "view";
  redistributeStatsCount?: number;
};

/** Horizontal margins and the gap between two tiles. */
const MARGINS = 52;

/**
 * Stat names serve as React keys and as keys into the icon map, so they have to be unique within a
 * character. A name the map doesn't know yields an undefined picture address, which the cast hides
 * from the type checker.
 */
export function ARPGCharacterStatsList({
  cardId,
  gameId,
  mode,
  redistributeStatsCount,
}: ARPGCharacterStatsListProps) {
  const query = useGetARPGCharacterCardStats({ cardId, gameId });
  // One pending flag covers the whole request, from the press until the mutation settles.
  const { mutate: redistribute, isPending } = usePatchARPGStatsRedistribute();
  // A window 390 wide gives (390 - 52) / 2 = 169 for a tile. The redistribution tile gets the same
  // width and so fits the grid.
  const width = (useWindowFrame().width - MARGINS) / 2;
  return (
    <SheetPage query={query} isGrid>
      {query.data?.stats.map(({ name, point }) => (
        <HStack
          key={name}
          width={width}
          alignItems="center"
          gap={12}
          p={16}
          borderRadius={12}
          borderColor="border"
          bgColor="popover"
        >
          <Image uri={ARPGStatsIconMap[name as keyof typeof ARPGStatsIconMap]} width={36} height={36} />
          <VStack gap={4}>
            <Typo size="sm" leading="none" weight="medium">
              {name}
            </Typo>
            <Typo leading="none" weight="semibold">
              {point}
            </Typo>
          </VStack>
        </HStack>
      ))}
      {mode === "create" && (
        <RandomReDistributeButton
          redistributeStatsCount={redistributeStatsCount}
          itemWidth={width}
          isPending={isPending}
          onPressRedistributeStats={() => {
            // Logged after the balance check, so presses that end in the shop aren't counted here.
            Analytics.logEvent("click_ap_reroll_btn", { feature_name: "", service_detail: "ARPG" });
            redistribute({ characterCardId: cardId, gameId });
          }}
        />
      )}
    </SheetPage>
  );
}
