import type { ProductDTO, PromotionDTO } from "./records";
import { toProduct } from "./toProduct";

/** What is on sale under an id: a product, else an offer. */
export function getAvailableProductDTO(
  products: ProductDTO[],
  promotions: PromotionDTO[] | null,
  { productId }: { productId: string },
): ProductDTO | undefined {
  const offer = promotions?.find((each) => each.productId === productId);
  return products.find((each) => each.productId === productId) ?? (offer && toProduct(offer));
}
