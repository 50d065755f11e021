/*
 * Lists the purchasable packs and logs both their display and the presses on them. Products come
 * from the parent; the balance and the purchase block come from wallet hooks. A press is logged
 * first and then passed on to the parent, which starts the purchase. While there are no products,
 * a spinner takes the place of the list.
 */
import { Image } from "expo-image";
import { useEffect, useEffectEvent } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import type { ProductDTO } from "@/features/wallet/records";
import { useBlockPurchase } from "@/features/wallet/shop";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { Analytics } from "@/services/analytics/Analytics";

type ProductItemProps = { product: ProductDTO; isDisabled: boolean; onPress: (productId: string) => void };

/**
 * The tag leaves the row's layout through absolute positioning, so recommended and ordinary rows
 * keep the same height.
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

/**
 * Stateless row for one pack: whether it can be bought is decided by the list and arrives as
 * isDisabled.
 */
export function ProductItem({ product, isDisabled, onPress }: ProductItemProps) {
  // isRecommend drives both the border colour and the tag. A bonus of 0 hides the bonus line,
  // while 10 shows it with a leading plus sign.
  const { productId, productName, bonusQuantity, imageUrl, isRecommend, price } = product;
  const { colors } = useColors();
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

/**
 * An empty products array is read as still loading, so a parent that knows loading failed has to
 * show that itself instead of this list.
 */
type Props = { products: ProductDTO[]; onPressProduct: (productId: string) => void };

export function ProductListComponent({ products, onPressProduct }: Props) {
  const { colors } = useColors();
  // One flag covers the whole list: when purchases are blocked, the button of each row is
  // disabled.
  const { pebbit } = useBlockPurchase();
  const { quantity } = useGetPebbitInfo();
  // Fields shared by both events, with the balance as it stands at the latest render.
  const common = { service_detail: "pebbit", megatalk_count: quantity };

  // As an effect event it reads the current balance without depending on it, so a changed balance
  // alone doesn't log the list again.
  const logShown = useEffectEvent(() => {
    // The empty list of the loading phase is not a display worth counting; the event waits until
    // products arrive.
    if (products.length === 0) return;
    Analytics.logEvent("expose_pebbit_purchase_bottom_sheet", {
      feature_name: "character",
      option_index: null,
      option_list: products.map(({ productId }) => productId).join(","),
      ...common,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: log each new list
  useEffect(() => logShown(), [products]);

  // Wraps the parent's handler so that rows need to know nothing about logging.
  function press(productId: string) {
    // The index counts from 0, so the third pack logs option_index 2. An id that is not in the
    // list gives -1 and skips the event.
    const index = products.findIndex((product) => product.productId === productId);
    if (index >= 0) {
      Analytics.logEvent("click_pebbit_purchase_option", {
        feature_name: "character",
        list_name: productId,
        option_index: index,
        option_list: null,
        ...common,
      });
    }
    // Stands outside the condition, so the purchase goes ahead even when nothing was logged.
    onPressProduct(productId);
  }

  // Comes after the hooks, because an earlier return would change how many of them run between
  // renders.
  if (products.length === 0) return <ActivityIndicator size="large" color={colors.brand} />;
  return (
    <VStack gap={8}>
      {products.map((product) => (
        <ProductItem
          key={product.productId}
          product={product}
          isDisabled={pebbit.isDisabled}
          onPress={press}
        />
      ))}
    </VStack>
  );
}
