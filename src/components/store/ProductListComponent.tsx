import { useEffect, useEffectEvent } from "react";
import { ActivityIndicator } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import type { ProductDTO } from "@/features/wallet/records";
import { useBlockPurchase } from "@/features/wallet/shop";
import { Analytics } from "@/services/analytics/Analytics";
import { ProductItem } from "./ProductItem";

type Props = { products: ProductDTO[]; onPressProduct: (productId: string) => void };

export function ProductListComponent({ products, onPressProduct }: Props) {
  const { colors } = useColors();
  const { pebbit } = useBlockPurchase();
  const { quantity } = useGetPebbitInfo();
  const common = { service_detail: "pebbit", megatalk_count: quantity };

  const logShown = useEffectEvent(() => {
    if (products.length === 0) return;
    Analytics.logEvent("expose_pebbit_purchase_bottom_sheet", {
      feature_name: "character",
      option_index: null,
      option_list: products.map(({ productId }) => productId).join(","),
      ...common,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list counts
  useEffect(() => logShown(), [products]);

  function press(productId: string) {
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
    onPressProduct(productId);
  }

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
