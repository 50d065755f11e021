/*
 * Lays out one chat model as a row: icon, name and badges on the first line, the description
 * below, and a check mark at the end when selected. The discount is worked out once per row and
 * handed to the price badge, so the discount label and the struck-out price appear together. The
 * row has no press handling; a blocked model is only drawn in grey here.
 */
import Check from "lucide-react-native/icons/check";
import { StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Image } from "@/components/common/images/Image";
import type { ChatModel } from "@/features/chat/records";
import { checkPebbitDiscount } from "@/lib/prices";

/**
 * `minWidth: 0` lets the row and its text column get narrower than their content, so long names
 * are cut instead of pushing the check mark out.
 */
const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0 },
  texts: { flex: 1, minWidth: 0 },
  name: { flexShrink: 1 },
});

type Props = { item: ChatModel; selected?: boolean };

/**
 * With a quantity of 10 and a discounted quantity of 7, it shows "10개" struck through and then
 * "7개". Without a discount it shows just "10개".
 */
function CostBadge({
  item: { pebbitQuantity, pebbitEvent, isBlock },
  isDiscounted,
}: Props & { isDiscounted: boolean }) {
  // Written as a negated comparison so that a missing quantity hides the badge just as 0 does.
  if (!(pebbitQuantity > 0)) return null;
  const cost = `${pebbitQuantity}개`;
  // The discount colour is tested first, so a discounted model that is blocked still has a blue
  // price.
  return (
    <Badge
      size="medium"
      type="outline"
      textColor={isDiscounted ? "blue" : isBlock ? "lineGray3" : undefined}
      label={isDiscounted ? `${pebbitEvent?.discountedPebbitQuantity}개` : cost}
      leftElement={
        <>
          <PebbitIcon width={12} height={12} />
          {isDiscounted && (
            <Typo size="xs" leading="none" fontColor="lineGray3" textDecorationLine="line-through">
              {cost}
            </Typo>
          )}
        </>
      }
    />
  );
}

/** One chat mode in a list of them: what it writes like, and what an answer costs. */
export function ChatModelBottomSheetItemContent({ item, selected = false }: Props) {
  const { colors } = useColors();
  // Also decides how CostBadge reads `pebbitEvent`: its discounted quantity is printed only when
  // this is true.
  const isDiscounted = checkPebbitDiscount(item);
  return (
    <HStack bgColor="card" alignItems="center" gap={12} style={styles.row}>
      <VStack gap={4} style={styles.texts}>
        <HStack alignItems="center" gap={4} flexWrap="wrap">
          <Image uri={item.assets.icon.default} width={16} height={16} />
          <Typo
            weight="semibold"
            leading="paragraph"
            numberOfLines={1}
            fontColor={item.isBlock ? "lineGray3" : "primary"}
            style={styles.name}
          >
            {item.name}
          </Typo>
          {item.isBeta && <Badge size="medium" type="outline" label="Beta" textColor="brand" />}
          {isDiscounted && <Badge size="medium" type="brand" label="할인" />}
          <CostBadge item={item} isDiscounted={isDiscounted} />
          {item.isCreatorRecommended === true && (
            <Badge size="medium" label="제작자 권장" textColor="brand" bgColor="brandForeground" />
          )}
        </HStack>
        <Typo
          size="sm"
          leading="paragraph"
          numberOfLines={2}
          fontColor={item.isBlock ? "lineGray3" : "mutedForeground"}
        >
          {item.description}
        </Typo>
      </VStack>
      {selected && <Check width={20} height={20} color={colors.brand} />}
    </HStack>
  );
}
