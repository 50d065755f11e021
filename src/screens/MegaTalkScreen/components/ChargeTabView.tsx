/*
 * Lists promotions, regular packs, purchase notes and the footer in one scroll view, and leaves
 * the buying itself to wallet hooks. Opening it sets off a chain: the promotion session is posted,
 * its outcome enables the product query, and the result of that query picks between spinner,
 * failure view and items.
 */
import { useMutation } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { ActivityIndicator, ScrollView } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useSafeBottomInset } from "@/components/common/hooks/useSafeBottomInset";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { BulletList } from "@/components/common/popups/BulletList";
import { ProductItem } from "@/components/store/ProductListComponent";
import { PromotionProductItem } from "@/components/store/PromotionProductItem";
import { postPromotionSession } from "@/features/wallet/api";
import { useBlockPurchase, useGetPebbitProducts, usePurchasePebbits } from "@/features/wallet/shop";
import { MegaTalkPurchaseListContent } from "@/features/wallet/storeTexts";
import { Footer } from "./Footer";

/** Offers and packs of pebbits. */
export function ChargeTabView() {
  const session = useMutation({ mutationFn: postPromotionSession });
  // Runs after the session post has ended, whichever way it ended; a failure there must not keep
  // the packs from loading.
  const { products, promotions, isFailed, isRetrying, refetch } = useGetPebbitProducts({
    enabled: session.isSuccess || session.isError,
  });
  const { pebbit } = useBlockPurchase();
  const { colors } = useColors();
  const { bottom } = useSafeBottomInset();
  const purchase = usePurchasePebbits();

  // Posted when the tab mounts. The effect event keeps session out of the dependency list, where
  // its changing state would set off another post.
  const start = useEffectEvent(() => session.mutate());
  useEffect(() => start(), []);

  // Failure view and spinner exclude each other, since the spinner needs an empty list and no
  // failure. Packs that are present stay listed below the failure view.
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <VStack ph={20} pt={20} pb={bottom + 24} gap={12}>
        {promotions?.map((promotion) => (
          <PromotionProductItem
            key={`${promotion.promotionId} ${promotion.expiresAt}`}
            promotion={promotion}
            onPress={purchase}
          />
        ))}
        <Typo size="lg" weight="semibold" role="heading" mt={promotions ? 12 : 0}>
          상품 구성
        </Typo>
        {isFailed && (
          <ListFailure
            title="상품을 불러오지 못했어요"
            isRetrying={isRetrying}
            onRetry={() => void refetch()}
          />
        )}
        {products.length === 0 && !isFailed && <ActivityIndicator color={colors.brand} />}
        {products.map((product) => (
          <ProductItem
            key={product.productId}
            product={product}
            isDisabled={pebbit.isDisabled}
            onPress={purchase}
          />
        ))}
        <VStack gap={20} mt={20} mb={20}>
          {MegaTalkPurchaseListContent.map((section) => (
            <BulletList key={section.title} {...section} titleWeight="semibold" bulletSize="sm" />
          ))}
        </VStack>
        <Footer />
      </VStack>
    </ScrollView>
  );
}
