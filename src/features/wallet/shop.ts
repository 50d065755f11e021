/*
 * Runs the pebbit shop: it loads what is on sale, turns offers into products and carries out
 * purchases. `useIapStore` holds the shared state, namely whether the sheet is open and whether a
 * purchase is running. A purchase sets the processing flag, sends the request and closes the sheet
 * on success; whatever the outcome, it then clears the flag and refreshes the balances.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { isAxiosError } from "axios";
import { create } from "zustand";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { jsonParseSafely } from "@/lib/value";
import { purchaseProduct } from "@/platform/purchaseProduct";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { NetworkError } from "@/services/http/errors";
import { usePaidRequest } from "@/services/http/retry";
import { authTokenManager } from "@/services/session/tokens";
import { getBalanceAutoPurchase, getTermAutoPurchase } from "./api";
import { megaTalkQueryKeys, refreshBalances } from "./balance";
import type { ProductDTO, PromotionDTO } from "./records";

type IapState = {
  iapSheetVisible: boolean;
  /** A purchase is in progress. */
  isProcessing: boolean;
  setIapSheetVisible: (isVisible: boolean) => void;
  setProcessing: (isProcessing: boolean) => void;
  showIapSheet: () => void;
};

export const useIapStore = create<IapState>()((set) => ({
  iapSheetVisible: false,
  isProcessing: false,
  setIapSheetVisible: (iapSheetVisible) => set({ iapSheetVisible }),
  setProcessing: (isProcessing) => set({ isProcessing }),
  showIapSheet: () => set({ iapSheetVisible: true }),
}));

/**
 * One shared array keeps the reference stable between renders without data, so that effects and
 * memos depending on it don't rerun.
 */
const NO_PRODUCTS: ProductDTO[] = [];

export function useGetPebbitProducts({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isError, isFetching, refetch } = useQuery({
    ...megaTalkQueryKeys.getPebbitProducts,
    enabled,
  });
  // An empty offer list becomes null, so callers need only one check. `isFailed` stays false when
  // a refetch fails but earlier data remains, and `isRetrying` is true during the first fetch too.
  return {
    products: data?.products ?? NO_PRODUCTS,
    promotions: data?.promotions?.length ? data.promotions : null,
    isFailed: isError && !data,
    isRetrying: isFetching,
    refetch,
  };
}

/**
 * An offer with `originalPrice` 10000 and `discountedPrice` 8000 gets `price.app` 8000 and keeps
 * 10000 as the original. Fields such as `promotionId` and `expiresAt` are dropped.
 */
const toProduct = (offer: PromotionDTO): ProductDTO => ({
  productId: offer.productId,
  productName: offer.productName,
  quantity: offer.quantity,
  bonusQuantity: offer.bonusQuantity,
  imageUrl: offer.imageUrl,
  originalPrice: offer.originalPrice,
  price: { app: offer.discountedPrice },
  isRecommend: false,
  type: "pebbit",
});

/** Products take precedence over offers with the same id. */
export function getAvailableProductDTO(
  products: ProductDTO[],
  promotions: PromotionDTO[] | null,
  { productId }: { productId: string },
): ProductDTO | undefined {
  const offer = promotions?.find((each) => each.productId === productId);
  // The offer is converted only if no product matches; with neither, the result is undefined.
  return products.find((each) => each.productId === productId) ?? (offer && toProduct(offer));
}

/**
 * Ids are not deduplicated: a product that is also on offer appears twice. Without offers the
 * `products` array itself is returned, not a copy.
 */
export const mergePromotionsWithProducts = (
  promotions: PromotionDTO[] | null,
  products: ProductDTO[],
): ProductDTO[] => (promotions ? [...promotions.map(toProduct), ...products] : products);

type Block = { description: string; isDisabled: boolean };
type Blocks = Record<"pebbit" | "subscription" | "unlimited", Block>;

const NOT_BLOCKED: Block = { description: "", isDisabled: false };

/** Product types that the feature flag has disabled. */
export function useBlockPurchase(): Blocks {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.PURCHASE_TOGGLE);
  const blocks = enabled ? jsonParseSafely<Partial<Blocks>>(payload?.value ?? "") : {};
  // The spread must come last to override the defaults. It is shallow: a payload with only
  // `subscription` replaces that whole block and leaves the other two open.
  return { pebbit: NOT_BLOCKED, subscription: NOT_BLOCKED, unlimited: NOT_BLOCKED, ...blocks };
}

/** Returns a function that buys a product and closes the shop's sheet. Ignored during another purchase. */
export function usePurchasePebbits() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const sendPaid = usePaidRequest();
  return async (productId: string) => {
    // Read from the store at call time, since a value captured at render could miss a purchase
    // begun since.
    const { isProcessing, setProcessing, setIapSheetVisible } = useIapStore.getState();
    // Returns before `try`, so that `finally` can't clear the flag of the purchase still running.
    if (isProcessing) return;
    setProcessing(true);
    try {
      const { accessToken } = authTokenManager.getTokens();
      await sendPaid(productId, (options) => purchaseProduct({ productId, accessToken, ...options }));
      setIapSheetVisible(false);
      toast({ title: "페빗를 충전했어요." });
    } catch (error) {
      // `purchaseProduct` doesn't use `ApiInstance`, which would convert the error.
      handleErrorWithToast(isAxiosError(error) ? new NetworkError(error) : error);
    } finally {
      // Needed after failures too, else every later purchase would be ignored.
      setProcessing(false);
      void refreshBalances(queryClient);
    }
  };
}

/** Shows that the balance is too low and opens the shop. */
export function useExplainShortBalance() {
  const queryClient = useQueryClient();
  const toast = useToast();
  return () => {
    toast({ title: "페빗가 부족합니다." });
    // Not awaited, so the sheet opens without waiting for the new balance.
    void refreshBalances(queryClient);
    useIapStore.getState().showIapSheet();
  };
}

/** Buys when the balance is low. */
export const useGetBalanceAutoPurchase = () =>
  useQuery({ queryKey: ["getAutoPurchase", "balance"], queryFn: getBalanceAutoPurchase });

/** Buys once a month. */
export const useGetTermAutoPurchase = () =>
  useQuery({ queryKey: ["getAutoPurchase", "term"], queryFn: getTermAutoPurchase });
