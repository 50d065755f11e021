/*
 * Renders the button that starts the making of a custom card, with its price at the right and an
 * optional tooltip above. costInfo feeds all three: the visible price, the price in the
 * accessibility label and the tooltip text.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { EndingCardPebbitPrice } from "@/components/endings/customCards/EndingCardPebbitPrice";
import { getCustomEndingCardPrice } from "@/features/collectedEndings/customCards";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { getPriceLabel } from "@/lib/prices";

/**
 * The column takes the width left over in the button row and is the frame for the tooltip, which
 * sits 52 above the column's bottom edge. The tooltip ignores touches, so it doesn't block what
 * lies beneath it.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  tooltip: {
    position: "absolute",
    bottom: 52,
    left: 0,
    right: 0,
    alignItems: "center",
    zIndex: 1,
    pointerEvents: "none",
  },
});

type Props = {
  costInfo: CustomEndingCardCostInfo;
  /** There is more than the ending's own card. */
  isRegenerate: boolean;
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** Has a card of the reader's own made; its price stands on it. */
export function CreateCardButton({ costInfo, isRegenerate, loading, disabled, onPress }: Props) {
  // Used for the visible text and, joined with the price, for the accessibility label, so that
  // screen readers and the screen name the same action.
  const label = isRegenerate ? "이미지 재생성" : "나만의 엔딩 카드 만들기";
  return (
    <View style={styles.column}>
      <Button
        size="large"
        width="100%"
        ph={12}
        label={label}
        accessibilityLabel={getPriceLabel(label, getCustomEndingCardPrice(costInfo))}
        loading={loading}
        disabled={disabled}
        onPress={onPress}
        RightElement={<EndingCardPebbitPrice costInfo={costInfo} />}
      />
      {costInfo.tooltipContent ? (
        <View style={styles.tooltip}>
          <Tooltip
            content={costInfo.tooltipContent}
            position="bottom-center"
            showCloseButton={false}
            pv={6}
          />
        </View>
      ) : null}
    </View>
  );
}
