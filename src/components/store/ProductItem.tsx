/*
 * Shows one purchasable pack as a row: picture, name, optional bonus and a button carrying the
 * price. Recommended packs get a coloured border and a tag. A press hands the productId to the
 * caller, which does the buying.
 */
import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import type { ProductDTO } from "@/features/wallet/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

/**
 * isDisabled blocks the button only; the row looks the same otherwise.
 */
type Props = { product: ProductDTO; isDisabled: boolean; onPress: (productId: string) => void };

/**
 * The tag is positioned absolutely, so it hangs from the row's top edge without shifting the
 * content. names has flex: 1 and takes the spare width, which pushes the button to the far end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  tag: {
    position: "absolute",
    top: 0,
    left: 16,
    paddingVertical: 1,
    paddingHorizontal: 6,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
  },
  picture: { width: 72, height: 42 },
  names: { flex: 1, gap: 2 },
});

/** A pack of pebbits with its price. */
export function ProductItem({ product, isDisabled, onPress }: Props) {
  // bonusQuantity is compared with 0 explicitly because a bare 0 before && would itself be
  // rendered, and React Native rejects text outside a text component.
  const { productId, productName, bonusQuantity, imageUrl, isRecommend, price } = product;
  const { colors } = useColors();
  // The visible label holds just the price, so the accessibility label puts the product name
  // before it.
  return (
    <View style={[styles.row, { borderColor: isRecommend ? colors.brand : colors.border }]}>
      {isRecommend && (
        <View style={[styles.tag, { backgroundColor: colors.brandStroke }]}>
          <Typo size="xs" weight="semibold" fontColor="whiteAllMode">
            추천
          </Typo>
        </View>
      )}
      <Image source={imageUrl} contentFit="contain" style={styles.picture} />
      <View style={styles.names}>
        <Typo size="base" weight="semibold">
          {productName}
        </Typo>
        {bonusQuantity !== 0 && (
          <Typo size="sm" fontColor="brand">{`+${formatNumberWithCommas(bonusQuantity)}개`}</Typo>
        )}
      </View>
      <Button
        size="default"
        variant="brand"
        label={`${formatNumberWithCommas(price.app)}원`}
        accessibilityLabel={`${productName} ${formatNumberWithCommas(price.app)}원`}
        disabled={isDisabled}
        loading={false}
        onPress={() => onPress(productId)}
      />
    </View>
  );
}
