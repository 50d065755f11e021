import type { ProductDTO, PromotionDTO } from "./records";
import { toProduct } from "./toProduct";

/** All that is on sale, the offers first. */
export const mergePromotionsWithProducts = (
  promotions: PromotionDTO[] | null,
  products: ProductDTO[],
): ProductDTO[] => (promotions ? [...promotions.map(toProduct), ...products] : products);
