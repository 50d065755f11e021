/*
 * Draws the reroll tile that stands at the end of the stats grid, with its price and, while the
 * reroll is free, a tip above it. The count of earlier redistributions decides the price, and the
 * price decides what a press does: call the parent's callback, or open the purchase sheet. The
 * component sends no request itself; the parent does that and reports back through isPending.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/PebbitIcon";
import { Tooltip } from "@/components/common/menus/Tooltip";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useIapStore } from "@/features/wallet/useIapStore";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { nameWithPrice } from "@/lib/nameWithPrice";
import { TopLinearGradient } from "./TopLinearGradient";

type Props = {
  /**
   * Undefined means the count isn't known, which isn't the same as zero: the full price is then
   * shown and asked.
   */
  redistributeStatsCount?: number;
  itemWidth: number;
  isPending: boolean;
  onPressRedistributeStats: () => void;
};

/**
 * The button's gradient puts these two at stops 0 and 0.5 and the solid secondary colour at 0.5
 * and 1. The shared stop makes a hard diagonal edge: the shine rises from 7% to 17% white up to
 * the middle and ends there abruptly.
 */
const SHINE_COLORS = ["rgba(255, 255, 255, 0.07)", "rgba(255, 255, 255, 0.17)"];
/**
 * The tip sits outside the tile's box, 28 above its top edge, and needs the zIndex to stay over
 * its neighbours. The background's radius is one less than the button's 12, so that it fits inside
 * the border.
 */
const styles = StyleSheet.create({
  tip: { position: "absolute", top: -28, right: 0, zIndex: 1 },
  button: { flex: 1, justifyContent: "center", gap: 8, padding: 12 },
  background: { ...StyleSheet.absoluteFill, borderRadius: 11 },
});

/**
 * Has no close button, since it goes away by itself once the count is no longer zero.
 */
const FreeTip = () => (
  <Tooltip
    color="lineGray2"
    position="bottom-right"
    showCloseButton={false}
    radius={999}
    pv={6}
    containerStyle={styles.tip}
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
export function RandomReDistributeButton({
  redistributeStatsCount,
  itemWidth,
  isPending,
  onPressRedistributeStats,
}: Props) {
  const { colors } = useColors();
  const canPay = useCanPay();
  // A strict comparison, so an undefined count doesn't pass for a free reroll.
  const isFree = redistributeStatsCount === 0;
  const cost = isFree ? 0 : ARPG_PEBBIT_COST.STAT_RANDOM_REDISTRIBUTION;

  // The balance is checked at the time of the press, with a cost of 0 for the free reroll. The
  // store is read through getState because the sheet is only opened here, and the button needn't
  // render again when that store changes.
  const press = () => (canPay(cost) ? onPressRedistributeStats() : useIapStore.getState().showIapSheet());

  return (
    <VStack width={itemWidth} zIndex={1}>
      {isFree && <FreeTip />}
      <VStack.Pressable
        role="button"
        accessibilityLabel={nameWithPrice("랜덤 재분배", cost)}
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
          style={styles.background}
        />
        <TopLinearGradient itemWidth={itemWidth} />
        <VStack style={styles.button}>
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
