/*
 * Reads products and offers in one request; either list may be absent from the answer.
 */
import type { ProductDTO, PromotionDTO } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type PebbitProducts = { products?: ProductDTO[]; promotions?: PromotionDTO[] };

export const getPebbitProducts = () => ApiInstance.TavioCash.get<PebbitProducts>("/cash/products");
