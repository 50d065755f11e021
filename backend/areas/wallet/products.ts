/*
 * Lists the pebbit packs with their prices and a timed half-price offer. Whether the offer exists
 * depends only on the end time that callers pass in, compared with the clock at each call.
 * `findOnSale` brings packs and offer into one form with a plain `price`.
 */
import type { ProductDTO, PromotionDTO } from "@/features/wallet/records";

const pack = (quantity: number, won: number, bonusQuantity = 0, isRecommend = false): ProductDTO => ({
  productId: `pebbit_${quantity}`,
  productName: `페빗 ${quantity.toLocaleString("en-US")}개`,
  quantity,
  bonusQuantity,
  imageUrl: `/cdn/packs/${quantity}.webp`,
  isRecommend,
  originalPrice: won,
  price: { app: won },
  type: "pebbit",
});

export const PRODUCTS = [
  pack(300, 3300),
  pack(1000, 9900, 50),
  pack(3000, 28500, 300, true),
  pack(5000, 46000, 700),
  pack(10000, 89000, 2000),
];

/** Half price for each person's first hours in the shop. */
export const OFFER_HOURS = 3;
/**
 * The price, the discounted price and the rate are written separately, so they have to be changed
 * together.
 */
const OFFER: Omit<PromotionDTO, "expiresAt"> = {
  promotionId: "first-pack",
  productId: "pebbit_2000_first",
  productName: "페빗 2,000개",
  quantity: 2000,
  bonusQuantity: 200,
  imageUrl: "/cdn/packs/2000.webp",
  originalPrice: 19800,
  title: "지금만 반값",
  discountedPrice: 9900,
  discountRate: 50,
  buttonLabel: "반값으로 충전하기",
};

/**
 * Without an end time the default of 0 lies in the past, so there is no offer.
 */
export const getOffers = (endsAt = 0): PromotionDTO[] =>
  endsAt > Date.now() ? [{ ...OFFER, expiresAt: new Date(endsAt).toISOString() }] : [];

/** What a person may buy now, with what it brings and costs. */
export function findOnSale(productId: string, offersEndAt?: number) {
  // Once the offer has ended, its product id isn't found among the packs either, and the result is
  // undefined.
  const offer = getOffers(offersEndAt).find((each) => each.productId === productId);
  if (offer) return { ...offer, price: offer.discountedPrice };
  const product = PRODUCTS.find((each) => each.productId === productId);
  return product && { ...product, price: product.price.app };
}
