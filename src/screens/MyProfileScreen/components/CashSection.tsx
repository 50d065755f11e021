/*
 * Shows the creator revenue as one pressable row that calls the handler its parent supplies.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Coins from "lucide-react-native/icons/coins";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { LateText } from "@/components/common/visuals/ShimmerSkeleton";

/**
 * cashQuantity is text, not a number, and may be absent while the amount isn't known.
 */
type Props = { cashQuantity?: string; onPressMyRevenue: () => void };

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", padding: 16 } });

/**
 * Adds the unit only when there is an amount: "1500" becomes "1500개", and "0" is a non-empty
 * string, so it still shows as "0개". When undefined, the value reaches LateText unchanged, which
 * keeps a bare "undefined개" off the screen.
 */
export const CashSection = ({ cashQuantity, onPressMyRevenue }: Props) => (
  <Pressable pressedEffect accessibilityRole="button" style={styles.row} onPress={onPressMyRevenue}>
    <VStack flex={1} gap={8}>
      <Typo size="sm" weight="medium" fontColor="mutedForeground">
        크리에이터 수익
      </Typo>
      <HStack gap={8} alignItems="center">
        <ThemedIcon width={20}>
          <Coins />
        </ThemedIcon>
        <LateText weight="semibold">{cashQuantity && `${cashQuantity}개`}</LateText>
      </HStack>
    </VStack>
    <ThemedIcon color="lineGray1" width={20}>
      <ChevronRight />
    </ThemedIcon>
  </Pressable>
);
