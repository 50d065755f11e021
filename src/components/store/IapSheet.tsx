/*
 * Shows the purchase sheet with promotions above the regular products. Becoming visible starts a
 * promotion session, and once that settles the product query is enabled and fills both sections.
 * Both kinds of item share one purchase handler. Visibility belongs to the store: dismissing
 * writes false there, and the prop follows from outside.
 */
import { useMutation } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { Keyboard } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { postPromotionSession } from "@/features/wallet/api";
import { useGetPebbitProducts, useIapStore, usePurchasePebbits } from "@/features/wallet/shop";
import { ProductListComponent } from "./ProductListComponent";
import { PromotionProductItem } from "./PromotionProductItem";

/** Rendered once at the root. `showIapSheet()` opens it. */
export function IapSheet({ visible }: { visible: boolean }) {
  const session = useMutation({ mutationFn: postPromotionSession });
  // A failed session also enables the query, so products can still be bought without it. Opening
  // the sheet again puts the mutation back to pending, which disables the query until the new
  // session settles.
  const { products, promotions, isFailed, isRetrying, refetch } = useGetPebbitProducts({
    enabled: session.isSuccess || session.isError,
  });
  const purchase = usePurchasePebbits();

  const open = useEffectEvent(() => {
    // Offers start with the session, so the products are loaded after it.
    session.mutate();
    Keyboard.dismiss();
  });
  // Only visible is a dependency, so other renders start no second session. Closing runs the
  // effect too, but does nothing.
  useEffect(() => {
    if (visible) open();
  }, [visible]);

  // The promotion key includes expiresAt, so an offer with a new deadline is mounted afresh.
  return (
    <ScrollBottomSheet isVisible={visible} onDismiss={() => useIapStore.getState().setIapSheetVisible(false)}>
      <VStack gap={16} ph={20} pb={20}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          페빗 충전하기
        </Typo>
        {promotions?.map((promotion) => (
          <PromotionProductItem
            key={`${promotion.promotionId} ${promotion.expiresAt}`}
            promotion={promotion}
            onPress={purchase}
          />
        ))}
        {promotions && (
          <Typo size="base" weight="semibold" accessibilityRole="header">
            상품 구성
          </Typo>
        )}
        {isFailed ? (
          <ListFailure
            title="상품을 불러오지 못했어요"
            isRetrying={isRetrying}
            onRetry={() => void refetch()}
          />
        ) : (
          <ProductListComponent products={products} onPressProduct={purchase} />
        )}
      </VStack>
    </ScrollBottomSheet>
  );
}
