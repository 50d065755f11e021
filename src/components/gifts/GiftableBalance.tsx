/*
 * Shows the number of paid pebbits next to an info icon that opens a short explanation. The
 * balance comes from the caller, and the component itself remembers just whether the explanation
 * is open.
 */
import Info from "lucide-react-native/icons/info";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * `bottom: 20` puts the tooltip above the lower edge of the row without taking up space in the
 * layout. The `zIndex` of the row keeps it over siblings drawn later.
 */
const styles = StyleSheet.create({
  row: { zIndex: 1 },
  tooltip: { position: "absolute", right: 0, bottom: 20 },
});

/** What somebody can give, and why it may be less than what they hold. */
export function GiftableBalance({ paidQuantity }: { paidQuantity: number }) {
  // Starts closed. The icon toggles it and the tooltip's own button closes it, so both must use
  // this one state; it is also announced through `aria-expanded`.
  const [isExplained, setExplained] = useState(false);
  return (
    <View style={styles.row}>
      <HStack alignItems="center" gap={6}>
        <Typo leading="none" weight="medium" fontColor="lineGray1" flex={1}>
          선물할 수 있는 페빗
        </Typo>
        <Typo leading="none" weight="semibold">
          {`${formatNumberWithCommas(paidQuantity)}개`}
        </Typo>
        <ThemedIcon.Pressable
          width={16}
          color="lineGray2"
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel="선물할 수 있는 페빗 안내"
          aria-expanded={isExplained}
          onPress={() => setExplained(!isExplained)}
        >
          <Info />
        </ThemedIcon.Pressable>
      </HStack>
      {isExplained && (
        <Tooltip
          position="bottom-right"
          content="유료 페빗만 가능해요"
          closeButtonSize={12}
          onClose={() => setExplained(false)}
          containerStyle={styles.tooltip}
        />
      )}
    </View>
  );
}
