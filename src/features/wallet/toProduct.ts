import type { ProductDTO, PromotionDTO } from "./records";

/** An offer as one of the shop's products, at the price under the offer. */
export const toProduct = (offer: PromotionDTO): ProductDTO => ({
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
